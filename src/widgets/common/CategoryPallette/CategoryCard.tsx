import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

/** What a press on a category asks the app to do. */
export interface IGenericCta {
  actionName: string;
  params?: Readonly<Record<string, unknown>> | null;
}

export interface ICategory {
  /** May have simple markup. */
  categoryName?: string;
  description?: string;
  image?: { src?: string } | null;
  cta?: IGenericCta | null;
  nativeId?: string;
}

export interface ICategoryCardProps {
  category: ICategory;
  actions?: {
    onClick?: (cta: IGenericCta) => void;
    onHomeCategoryCardClick?: (categoryName: string) => void;
  };
}

export function CategoryCard({ category, actions }: ICategoryCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const name = textOf(category.categoryName);
  const description = textOf(category.description);

  function handleClick() {
    actions?.onHomeCategoryCardClick?.(name);
    if (category.cta) actions?.onClick?.(category.cta);
  }

  return (
    <CustomPressable style={styles.card} onPress={handleClick} nativeID={textOf(category.nativeId)}>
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
          source={{ uri: textOf(category.image?.src) }}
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
    texts: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SIZE[1] },
    name: { color: COLOR.TEXT.BRAND_TEXT, textAlign: 'center' },
    description: { color: COLOR.TEXT.SECONDARY_TEXT, textAlign: 'center' },
    pictureArea: { width: '100%', aspectRatio: 1 },
    picture: { width: '100%', height: '100%' },
  });
