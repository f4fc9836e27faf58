/** A page knows the address that it came from; an Android app knows only the one that it was built with. */
exports.refuseWithoutServer = () => {
  if (!process.env.EXPO_PUBLIC_BASE_URL) {
    throw new Error('The Android app has no server: set EXPO_PUBLIC_BASE_URL, as the README says.');
  }
};
