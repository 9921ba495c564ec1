/*
 * Renders a heading, the list of questions in an `Accordion` and, while `loadMoreFaqs` is set, a
 * button below them. The component keeps no list of its own: a press only calls `onFaqLoadMore`,
 * and more questions appear once the parent passes a longer `faqs`. The names of its actions and
 * context keys, and its name for logs, hang on the function itself as plain properties.
 */
import { StyleSheet, View } from 'react-native';

import Accordion from '@/lumo/src/components/common/Accordion';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { LoadMoreIcon } from './LoadMoreIcon';
import type { IFaq } from './shape';

export interface IFAQAccordiounProps {
  /**
   * Undefined gives the default heading, while an empty string leaves the heading out.
   */
  title?: string;
  dynamicState?: { faqs?: readonly IFaq[]; loadMoreFaqs?: boolean };
  actions?: { onFaqLoadMore?: () => void };
}

/** Questions that open one at a time. */
export function FAQAccordioun({ title = 'We’ve got answers', dynamicState, actions }: IFAQAccordiounProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const { PRODUCT_LOAD_MORE_TEXT } = useLocalisationContext();
  // The hooks stay above this return, because React needs the same hooks in each render and the
  // list may go from empty to filled. Without questions the heading and the button are left out
  // too.
  if (!dynamicState?.faqs?.length) return null;
  return (
    <View style={styles.block}>
      {!!title && (
        <Typography variant="heading-sm-bold" color={COLOR.TEXT.PRIMARY_TEXT} style={styles.title}>
          {title}
        </Typography>
      )}
      <Accordion items={dynamicState.faqs} pageType="product" />
      {dynamicState.loadMoreFaqs && (
        <CustomPressable activeOpacity={0.7} style={styles.loadMore} onPress={() => actions?.onFaqLoadMore?.()}>
          <Typography variant="cta-label-sm" color={COLOR.PRIMARY[500]}>
            {PRODUCT_LOAD_MORE_TEXT}
          </Typography>
          <LoadMoreIcon />
        </CustomPressable>
      )}
    </View>
  );
}

FAQAccordioun.actions = ['onFaqLoadMore', 'onComponentInView'];
FAQAccordioun.context = ['faqs', 'category', 'loadMoreFaqs', 'index', 'sectionName'];
FAQAccordioun.nameInLog = 'FAQ_ACCORDION';

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { width: '100%', paddingVertical: SIZE[2], backgroundColor: COLOR.NEUTRALS.WHITE },
    title: { paddingHorizontal: SIZE[2], marginBottom: SIZE[1] },
    loadMore: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: SIZE[1], padding: SIZE[2] },
  });
