import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { transitionAnimation } from '../../../utils/transitionAnimation';
import Chevron from '../Chevron';
import CustomPressable from '../CustomPressable';
import ImageContainerV2 from '../ImageContainerV2';
import OptimizedImage from '../OptimizedImage';
import RenderHtml from '../RenderHtml';
import Typography, { type ITypographyProps } from '../Typography';
import { generateStyles, type IAccordianSteps } from './Accordian.styles';

export interface IAccordianProps {
  /** The text may hold simple markup. */
  title?: { text?: string; variant?: ITypographyProps['variant']; color?: string };
  /** Addresses of the pictures that show whether the box is open. */
  images?: { arrowUp?: string; arrowDown?: string };
  stylesConfig?: IAccordianSteps;
  /** The form on report pages: `icon` and `name` take the title's place, and the arrow is the app's own. */
  hasReportPage?: boolean;
  name?: string;
  icon?: string;
  children?: ReactNode;
}

/** A box whose header opens and closes its content. */
export function Accordian({
  title,
  images,
  stylesConfig,
  hasReportPage = false,
  name,
  icon,
  children,
}: IAccordianProps) {
  const styles = useThemedStyleSheet(generateStyles, { color: title?.color, stylesConfig, hasReportPage });
  const { TEXT } = useTheme().DLS.COLOR;
  const [isOpen, setIsOpen] = useState(false);

  function toggle() {
    setIsOpen(!isOpen);
    transitionAnimation();
  }

  return (
    <View style={styles.container}>
      <CustomPressable aria-expanded={isOpen} style={styles.header} onPress={toggle}>
        {hasReportPage && <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={styles.icon} />}
        <Typography
          variant={title?.variant ?? (hasReportPage ? 'subheading-regular' : 'subheading-bold')}
          style={styles.title}
        >
          <RenderHtml>{hasReportPage ? name : title?.text}</RenderHtml>
        </Typography>
        {hasReportPage ? (
          <View style={[styles.arrow, !isOpen && styles.arrowDown]}>
            <Chevron color={TEXT.PRIMARY_TEXT} />
          </View>
        ) : (
          <ImageContainerV2
            image={isOpen ? images?.arrowUp : images?.arrowDown}
            stylesConfig={{ width: 3, height: 3 }}
          />
        )}
      </CustomPressable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}
