/** Apart from the dictionary, which the first screen does not need. */
export const connectionError = 'خطا در اتصال به سرور';
