/*
 * Draws the bar below a question: an optional banner and one button, both described by the back
 * end. The hook picks the call to action, replaces unusable size and variant values with defaults,
 * and sends both presses through one function that tracks first and acts second. The screen can
 * render it before its data is there, since without a call to action nothing is drawn.
 */
import { useWindowDimensions, View } from 'react-native';

import { oneOf } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import type { ICtaBanner } from '../shell/data/questionShapes';
import type { SOCta } from '../shell/soCta';
import { useActions } from '../shell/useActions';
import { generateStyles } from './QuestionWithAnswer.styles';

interface IFooterProps {
  ctas?: readonly SOCta[];
  ctaBanner?: ICtaBanner;
}

const SOURCE = 'Question';
/**
 * These check at run time what the back end sends. An unlisted value such as 'huge' yields
 * undefined, and the fallback further down makes it 'large'.
 */
const buttonSize = oneOf(['small', 'medium', 'large']);
const buttonVariant = oneOf(['primary', 'secondary', 'tertiary']);

function useQuestionWithAnswerFooter({ ctas, ctaBanner }: IFooterProps) {
  const { genericCtaHandler } = useActions();
  const { trackCtaClicked } = useQuestionsAnalytics();
  // Only the first entry counts; further ones are neither drawn nor tracked.
  const ctaToConsider = ctas?.[0];

  // A banner may come without a call to action of its own. Pressing it then does nothing and is
  // not tracked.
  function run(cta: SOCta | undefined): void {
    if (!cta) return;
    trackCtaClicked(cta, SOURCE);
    genericCtaHandler(cta, SOURCE);
  }

  return {
    ctaToConsider,
    label: ctaToConsider?.label,
    size: buttonSize(ctaToConsider?.size) ?? 'large',
    variant: buttonVariant(ctaToConsider?.variant) ?? 'primary',
    handleClick: () => run(ctaToConsider),
    handleBannerClick: () => run(ctaBanner?.cta),
  };
}

/** What the back end offers below a question. Without a call to action there is no banner either. */
export function Footer({ ctas, ctaBanner }: IFooterProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The width follows the window, so the banner's height is worked out again after a rotation.
  const { width } = useWindowDimensions();
  const { ctaToConsider, label, size, variant, handleClick, handleBannerClick } = useQuestionWithAnswerFooter({
    ctas,
    ctaBanner,
  });
  if (!ctaToConsider) return null;
  // A banner needs both image and title. Its height follows from the width left between the
  // footer's paddings: with a window of 360, a padding of 10 and an aspect ratio of 2 it is (360 -
  // 20) / 2 = 170. The footer style must therefore keep a numeric padding. A call to action
  // without a label hides the button but leaves the banner in place.
  return (
    <View style={styles.footer}>
      {!!ctaBanner?.backgroundImage && !!ctaBanner.title && (
        <CustomPressable
          style={[styles.banner, { height: (width - 2 * styles.footer.padding) / ctaBanner.aspectRatio }]}
          onPress={handleBannerClick}
        >
          <OptimizedImage
            source={{ uri: ctaBanner.backgroundImage }}
            viewWidth="FULL"
            resizeMode="cover"
            style={styles.bannerImage}
          />
          <Typography variant="subheading-bold">{ctaBanner.title}</Typography>
          {!!ctaBanner.text?.length && <Typography variant="tag-regular">{ctaBanner.text.join('\n')}</Typography>}
        </CustomPressable>
      )}
      {!!label && <Button fullWidth label={label} size={size} variant={variant} onPress={handleClick} />}
    </View>
  );
}
