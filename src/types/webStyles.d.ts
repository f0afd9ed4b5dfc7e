import 'react-native';

// Styles that only browsers know.
declare module 'react-native' {
  interface ViewStyle {
    backgroundImage?: string;
    transitionProperty?: string;
    transitionDuration?: string;
    transitionTimingFunction?: string;
  }
}
