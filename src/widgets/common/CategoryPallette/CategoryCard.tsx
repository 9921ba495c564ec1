import { StyleSheet, View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { category as categoryShape, genericCta } from './shape';

export type IGenericCta = Shaped<typeof genericCta>;
export type ICategory = Shaped<typeof categoryShape>;

export interface ICategoryCardProps {
  category: ICategory;
  actions?: {
    onClick?: (cta: IGenericCta) => void;
    onHomeCategoryCardClick?: (categoryName: string) => void;
  };
}

export function CategoryCard({ category, actions }: ICategoryCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { categoryName: name, description, cta } = category;
  const isBusy = useIsUnderWay({ action: cta?.actionName, actionData: cta?.params });

  function handleClick() {
    actions?.onHomeCategoryCardClick?.(name);
    if (cta) actions?.onClick?.(cta);
  }

  return (
    <CustomPressable aria-busy={isBusy} style={styles.card} onPress={handleClick} nativeID={category.nativeId}>
      <View style={styles.texts}>
        {!!name && (
          <Typography variant="body-base-bold" style={styles.name} testID="selfAssessmentCategoryName">
            <RenderHtml>{name}</RenderHtml>
          </Typography>
        )}
        {!!description && (
          <Typography variant="tag-regular" numberOfLines={2} ellipsizeMode="tail" style={styles.description}>
            {description}
          </Typography>
        )}
      </View>
      <View style={styles.pictureArea}>
        <OptimizedImage
          source={{ uri: category.image?.src }}
          viewWidth="HALF"
          style={styles.picture}
          testID="selfAssessmentCategoryImages"
        />
      </View>
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    // It takes what neighbours need more, so that their pictures stay level.
    texts: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: SIZE[0.5], paddingVertical: SIZE[1] },
    name: { color: COLOR.TEXT.BRAND_TEXT, textAlign: 'center' },
    description: { color: COLOR.TEXT.SECONDARY_TEXT, textAlign: 'center' },
    pictureArea: { width: '100%', aspectRatio: 1 },
    picture: { width: '100%', height: '100%' },
  });
