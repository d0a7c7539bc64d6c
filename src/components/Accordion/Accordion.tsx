import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { type AccordionProps, Accordion as KitAccordion } from '@/qvcomponents/Accordion/Accordion';

/** The app's collapsible section: the kit's, with the theme's arrow and without a touch highlight. */
export function Accordion({ arrowIconImage, arrowRange, animationDuration, ...props }: AccordionProps) {
  return (
    <KitAccordion
      {...props}
      titleUnderlayColor="transparent"
      animationDuration={animationDuration || undefined}
      arrowIconImage={arrowIconImage ?? assetsImages.accordionArrow}
      // The theme's arrow already points down, as a closed section's should.
      arrowRange={arrowRange ?? (arrowIconImage ? undefined : ['180deg', '0deg'])}
    />
  );
}
