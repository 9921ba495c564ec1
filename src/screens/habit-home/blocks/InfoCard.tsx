import { address, color, either, flag, number, record, text } from '@/core/shape';
import { type IInfoCardWithButtonProps, InfoCardWithButton } from '@/lumo/src/components/common/InfoCardWithButton';
import { useActionsHook } from '@/widgets/actions';
import { ctaAction } from '@/widgets/ctaAction';
import { behindShape } from '@/widgets/runtime';

const look = { text, variant: text, color };

export const infoCard = record({
  image: address,
  title: record(look),
  subTitle: record(look),
  button: record({
    ...look,
    isEnabled: flag,
    successText: text,
    bgColor: color,
    firstAction: ctaAction,
    secondAction: ctaAction,
  }),
  stylesConfig: record({ container: record({ marginTop: either(number, text), backgroundColor: color }) }),
});

/** The library's card as a widget: its button runs what the page says. */
export const InfoCard = behindShape(infoCard, InfoCardView);

function InfoCardView(props: Omit<IInfoCardWithButtonProps, 'useActionsHook'>) {
  return <InfoCardWithButton {...props} useActionsHook={useActionsHook} />;
}
InfoCardView.context = InfoCardWithButton.context;
InfoCardView.actions = InfoCardWithButton.actions;
