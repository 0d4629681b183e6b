declare module 'react-native-web' {
  /** An element of the page with React Native's styles and properties. */
  export function unstable_createElement(type: string, props: object): React.ReactElement;
}
