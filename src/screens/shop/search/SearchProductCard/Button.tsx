import { ProductCardButton } from '@/widgets/common/ProductCard';

interface IButtonProps {
  label: string;
  isLoading?: boolean;
  onClick?: () => void;
}

/** As wide as its place, and outlined whatever the other cards wear. */
export const Button = ({ label, isLoading = false, onClick }: IButtonProps) => (
  <ProductCardButton label={label} isLoading={isLoading} onClick={onClick} />
);
