import { LayoutAnimation } from 'react-native';

/** Called just before or after a view opens or closes a part of itself, so that what is around it moves smoothly. */
export const transitionAnimation = (): void =>
  LayoutAnimation.configureNext(LayoutAnimation.create(200, 'easeInEaseOut', 'opacity'));
