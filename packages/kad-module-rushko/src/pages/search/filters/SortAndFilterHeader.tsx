/*
 * Draws the bar above a product list, with a tally or heading on the left and the sort and filter
 * buttons on the right. Which buttons look active is decided by the parent, and presses go
 * straight back to it. The props of the two buttons are exported as a type of their own, so that
 * another header can offer the same pair.
 */
import { Button, CustomText, Fonts, theme } from 'kad-ui-library';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterSlidersIcon, SortIcon } from '../../../icons/searchIcons';
import { getResultsTallyText } from '../results/tallyText';

const { colors } = theme;

export interface SortAndFilterButtonsProps {
  sortIsActive?: boolean;
  filterIsActive?: boolean;
  onSortButtonPressed: () => void;
  onFilterButtonPressed: () => void;
}

interface SortAndFilterHeaderProps extends SortAndFilterButtonsProps {
  /** In place of the count. */
  heading?: string;
  productCount?: number;
}

/**
 * The text comes from getResultsTallyText, which gets both the count and the heading, either of
 * which may be undefined. The remaining props are gathered as buttons.
 */
export function SortAndFilterHeader({ heading, productCount, ...buttons }: SortAndFilterHeaderProps) {
  return (
    <View style={styles.header}>
      <CustomText
        value={getResultsTallyText(productCount, heading)}
        fontFamily={Fonts.OpenSansBold700}
        fontSize={16}
        fontColor={colors.greyLight}
        textTransform="uppercase"
        style={styles.heading}
      />
      <HeaderButton
        title="Sort"
        Icon={SortIcon}
        isActive={buttons.sortIsActive}
        onPress={buttons.onSortButtonPressed}
      />
      <HeaderButton
        title="Filter"
        Icon={FilterSlidersIcon}
        isActive={buttons.filterIsActive}
        onPress={buttons.onFilterButtonPressed}
      />
    </View>
  );
}

interface HeaderButtonProps {
  title: string;
  /**
   * Takes the component and not a finished element, because HeaderButton picks the icon's colour
   * itself.
   */
  Icon: ComponentType<{ size: number; color: string }>;
  isActive?: boolean;
  onPress: () => void;
}

function HeaderButton({ title, Icon, isActive, onPress }: HeaderButtonProps) {
  // Label and icon share this colour, so both stay readable when the background turns teal.
  // Without isActive the button counts as inactive.
  const color = isActive ? colors.white : colors.charcoalbase;
  return (
    <Button
      title={title}
      width="auto"
      height={40}
      paddingHorizontal={14}
      borderRadius={30}
      fontFamily={Fonts.OpenSansBold700}
      fontSize={14}
      titleColor={color}
      buttonColor={isActive ? colors.brindleTeal : colors.skyLight}
      Icon={<Icon size={16} color={color} />}
      onPress={() => onPress()}
    />
  );
}

/**
 * The heading takes the free width and so pushes the buttons to the right. The row may wrap, so it
 * has a minimum height and no fixed one.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 65,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    marginBottom: 10,
    padding: theme.padding,
    backgroundColor: colors.white,
  },
  heading: { flex: 1 },
});
