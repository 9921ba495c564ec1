import Button from '@/lumo/src/components/common/Button';

interface Props {
  state: { footerCtaText?: string };
  actions?: { onFooterClicked?: () => void };
}

export function ReportPageButton({ state: { footerCtaText = '' }, actions }: Props) {
  return (
    <Button size="lg" textVariant="cta-label-lg" fullWidth onPress={() => actions?.onFooterClicked?.()}>
      {footerCtaText}
    </Button>
  );
}
