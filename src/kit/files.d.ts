/** The types of imported files that aren't code. */
declare module '*.png' {
  const picture: import('react-native').ImageSourcePropType;
  export default picture;
}
declare module '*.ttf' {
  const file: number;
  export default file;
}
declare module '*.woff2' {
  const file: number;
  export default file;
}
declare module '*.mp4' {
  const file: number;
  export default file;
}
