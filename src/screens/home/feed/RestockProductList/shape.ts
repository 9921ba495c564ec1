import { address, filledList, filledText, imageStyle, needed, record, text, textStyle, viewStyle } from '@/core/shape';
import { progressAnimation } from '@/lumo/src/components/common/ProgressAnimation/shape';
import { ctaAction } from '@/widgets/ctaAction';

/** Styles of the page, laid over the cards' own. The keys are spelt as pages spell them. */
const config = record({
  listContainerStyles: viewStyle,
  titleStyles: textStyle,

  restockContainer: viewStyle,
  productImage: imageStyle,
  categoryStyles: textStyle,
  cardTitle: textStyle,
  timmerContainer: viewStyle,
  timmer: textStyle,
  descriptionStyles: textStyle,
  buttonStyles: viewStyle,
  buttonImage: imageStyle,
  buttonTextStyles: textStyle,

  progressBarContainer: viewStyle,
  backOfBar: viewStyle,
  frontOfBar: viewStyle,
  ImageOfBar: viewStyle,
  barImageStyles: imageStyle,
});

const progressBar = record({ ...progressAnimation.fields, type: needed(filledText) });

const card = record({
  ...ctaAction.fields,
  id: filledText,
  category: text,
  title: text,
  image: address,
  progressBar,
  /** A number, whose unit is the first word of `timeContext`. At 0 that speaks alone. */
  timeLeft: (input: unknown) => (Number(input) === 0 ? undefined : text(input)),
  timeContext: text,
  description: text,
  buttonText: text,
  buttonIcon: address,
  /** Takes the place of the button's text once the action is done. */
  successText: text,
});

export const restockProduct = record({ ...card.fields, config });
export const restockProductList = record({ title: text, list: needed(filledList(card)), config });
