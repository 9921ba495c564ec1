/*
 * Gives the common image other property names: `size` is passed on as `viewWidth` and
 * `customStyles` as `style`, the rest as it is.
 */
import CommonOptimizedImage, {
  type IOptimizedImageProps as ICommonOptimizedImageProps,
  type ViewWidth,
} from '../../common/OptimizedImage';

/** Widths to load a picture in, by what it is for. */
export const IMAGE_SIZES = { ICON: 'SMALL', FULL: 'FULL' } as const satisfies Record<string, ViewWidth>;

/**
 * The two renamed properties are taken out, so a caller can't set one thing under two names.
 */
export interface IOptimizedImageProps extends Omit<ICommonOptimizedImageProps, 'viewWidth' | 'style'> {
  size?: (typeof IMAGE_SIZES)[keyof typeof IMAGE_SIZES];
  customStyles?: ICommonOptimizedImageProps['style'];
}

export function OptimizedImage({ size, customStyles, ...rest }: IOptimizedImageProps) {
  return <CommonOptimizedImage {...rest} viewWidth={size} style={customStyles} />;
}
