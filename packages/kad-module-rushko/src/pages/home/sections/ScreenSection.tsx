/*
 * Turns one section of page data into what the customer sees: an optional heading with a "View
 * All" link, and below it the layout that suits the section's component type. The outer component
 * owns the frame and the link, the inner one picks the layout. A section may be drawn before its
 * products have come, and then a placeholder holds the rail's place.
 */
import { safeNavigate } from 'kad-engine';
import { theme } from 'kad-ui-library';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ComponentTypes } from '../../../shop/catalogue/merchandising';
import { type FilledSection, isRail } from '../../../shop/catalogue/pageSections';
import { SectionHeader } from '../../../ui/SectionHeader';
import { RailSkeleton } from '../../product-cards/PageSkeleton';
import { DumbProductCarousel } from '../../product-cards/rails/DumbProductCarousel';
import { BrandList } from './BrandList';
import { DepartmentCarousel } from './DepartmentCarousel';
import { DestinationCarousel } from './DestinationCarousel';
import { ImageComponentList } from './ImageComponentList';

interface ScreenSectionProps {
  /**
   * `memo` compares this by reference: a changed section must come as a new object, or the band is
   * not drawn again.
   */
  section: FilledSection;
  previousPageName?: string;
}

/** One band of a merchandised page. */
export const ScreenSection = memo(function ScreenSection({ section, previousPageName }: ScreenSectionProps) {
  const { componentTypeId, components, displayName } = section;
  // Hands over the whole list, including components that the carousel holds back, so the next
  // screen has them at once.
  const viewAll = () =>
    safeNavigate('kad-module-rushko-ViewAllComponentsScreen', {
      heading: displayName,
      componentTypeId,
      components,
    });

  // Round tiles lie on a white card, all others on the page itself.
  const isOnCard = componentTypeId === ComponentTypes.Circular;
  return (
    <View style={[styles.box, isOnCard && styles.card]}>
      {section.showDisplayName && (
        <SectionHeader
          heading={displayName}
          fontColor={section.displayNameFontColor}
          // A rail has the link on its own heading.
          viewAll={!isRail(section) && (section.viewAll || componentTypeId === ComponentTypes.Destination)}
          onViewAllPress={viewAll}
          isOnCard={isOnCard}
        />
      )}
      <ScreenSectionContent section={section} previousPageName={previousPageName} />
    </View>
  );
});

function ScreenSectionContent({ section, previousPageName }: ScreenSectionProps) {
  const { components, viewAll, autoScrollSeconds } = section;
  // The section's `componentsToShow` is the carousel's slide size, under another name.
  const slides = { components, viewAll, autoScrollSeconds, numberOfComponentsToShow: section.componentsToShow };
  const [first] = components;
  // The cases below can count on a first component.
  if (!first) return null;

  switch (section.componentTypeId) {
    case ComponentTypes.Landscape:
    case ComponentTypes.Portrait:
    case ComponentTypes.Square:
    case ComponentTypes.Banner:
      return <ImageComponentList {...slides} />;
    case ComponentTypes.ProductCarousel:
      // With neither products nor a retry the rail is still waiting. An empty `items` array is
      // truthy, so it goes on to the carousel, as does a rail that offers a retry.
      if (!first.items && !first.retry) return <RailSkeleton />;
      return <DumbProductCarousel component={first} viewAll={viewAll} previousPageName={previousPageName} />;
    case ComponentTypes.Department:
      return <DepartmentCarousel components={components} />;
    case ComponentTypes.Circular:
      return <BrandList {...slides} />;
    case ComponentTypes.Destination:
      // Leaves out the slide size and `viewAll`, since this carousel sets its own slides.
      return <DestinationCarousel components={components} autoScrollSeconds={autoScrollSeconds} />;
    // A type that has no layout here draws nothing.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  box: { borderRadius: 15 },
  card: { margin: theme.margin, padding: theme.padding, backgroundColor: theme.colors.white },
});
