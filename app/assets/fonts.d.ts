declare module '*.ttf' {
  const font: import('../platform/fonts/types').FontFile;
  export default font;
}
