import { LayoutAnimation } from 'react-native';

/** Lets whatever changes its place with the next render move there smoothly. */
export const animateLayout = () =>
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
