/*
 * Puts the slips screen together. `useSlips` supplies the list with its dates and order,
 * `useOpenSlip` the slip that is being viewed, and the component itself remembers only whether the
 * sort modal is open. Presses in the list come back here as callbacks, which open that modal or a
 * slip.
 */
import { CustomText, Fonts, ScreenWrapper, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoSlipsIcon } from '../icons/cards';
import { DisplaySlips } from './DisplaySlips';
import { SlipsSorting } from './SlipsSorting';
import { SlipsTitle } from './savingsCards';
import { useOpenSlip } from './useOpenSlip';
import { useSlips } from './useSlips';
import { ViewSingleSlip } from './ViewSingleSlip';

export function SlipsAndSavings() {
  // `hasNone` takes away the list, its header and its retry at once, so it must not be true during
  // loading or after a failure: `DisplaySlips` handles an empty list in those cases.
  const { range, slips, isLoading, retry, hasNone, sortOption, sortBy } = useSlips();
  const { slip, open, close, download } = useOpenSlip();
  const [isSorting, setIsSorting] = useState(false);

  return (
    <ScreenWrapper>
      {hasNone ? (
        <NoSlipsAvaialable />
      ) : (
        <DisplaySlips
          slips={slips}
          range={range}
          isLoading={isLoading}
          onRetry={retry}
          onClickFilterButton={() => setIsSorting(true)}
          onViewSingleSlip={open}
        />
      )}
      <SlipsSorting
        isModalVisible={isSorting}
        selectedSortOption={sortOption}
        handleCloseModal={() => setIsSorting(false)}
        handleSelectedSortAction={(option) => {
          // Choosing the order that is already selected also closes the modal and calls `sortBy`
          // again.
          setIsSorting(false);
          sortBy(option);
        }}
      />
      {slip && (
        <ViewSingleSlip
          slipImage={slip.image}
          date={slip.date}
          onModalClose={close}
          onSlipDownload={() => download(slip.image)}
        />
      )}
    </ScreenWrapper>
  );
}

/**
 * Draws the title itself, since elsewhere it is part of the savings card in the list's header,
 * which is absent here.
 */
function NoSlipsAvaialable() {
  return (
    <>
      <SlipsTitle />
      <View style={styles.none}>
        <NoSlipsIcon />
        <CustomText
          value="you don’t have any slips yet"
          fontSize={18}
          fontFamily={Fonts.OpenSansExtraBold800}
          fontColor={theme.colors.charcoalDark}
          textTransform="uppercase"
          textAlign="center"
        />
        <CustomText
          value="Swipe and save in-store and check all your slips, savings per basket and purchase history here. "
          fontSize={12}
          fontColor={theme.colors.greyLight}
          textAlign="center"
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ none: { alignItems: 'center', gap: 24, marginTop: 31, paddingHorizontal: 16 } });
