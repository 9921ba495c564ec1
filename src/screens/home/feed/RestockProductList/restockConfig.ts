import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Styles of the page, laid over the cards' own. The keys are spelt as pages spell them. */
export interface IRestockConfig {
  listContainerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;

  restockContainer?: StyleProp<ViewStyle>;
  productImage?: StyleProp<ImageStyle>;
  categoryStyles?: StyleProp<TextStyle>;
  cardTitle?: StyleProp<TextStyle>;
  timmerContainer?: StyleProp<ViewStyle>;
  timmer?: StyleProp<TextStyle>;
  descriptionStyles?: StyleProp<TextStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  buttonImage?: StyleProp<ImageStyle>;
  buttonTextStyles?: StyleProp<TextStyle>;

  progressBarContainer?: StyleProp<ViewStyle>;
  backOfBar?: StyleProp<ViewStyle>;
  frontOfBar?: StyleProp<ViewStyle>;
  ImageOfBar?: StyleProp<ViewStyle>;
  dotInBar?: StyleProp<ViewStyle>;
  barImageStyles?: StyleProp<ImageStyle>;
}
