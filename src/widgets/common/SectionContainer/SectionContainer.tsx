import Section, { type ISectionProps } from '@/lumo/src/components/common/Section';

/** Where the page can't show all, the button for it would be dead. */
export const SectionContainer = ({ ctaButtonText, ...rest }: ISectionProps) => (
  <Section {...rest} ctaButtonText={rest.actions?.onViewAll && ctaButtonText} />
);

SectionContainer.actions = Section.actions;
SectionContainer.context = Section.context;
