import type { Order } from 'kad-contracts/orders';
import { getTime, type ScreenProps } from 'kad-engine';
import { Button, CustomText, Fonts, ScrollViewWithFooter, theme } from 'kad-ui-library';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsEventTypes } from '../../../analytics/constants';
import { DeliveredPicture } from '../../../icons/deliveredPictures';
import { goBackOrHome } from '../../../navigation/resets';
import { serviceOptionId } from '../../../serviceOptions';
import { CurvedPageContentContainer } from '../../../ui/CurvedPageContentContainer';
import { HorizontalLineDivider } from '../../../ui/dividers';
import { ScreenContainer } from '../../../ui/ScreenContainer';
import { DeliveryPillComponent } from '../../orders/DeliveryPillComponent';
import { DeliveredTiles, trackDeliveredEvent } from './DeliveredTiles';
import { useDeliveredOrder } from './useDeliveredOrder';

const { colors } = theme;

export function OrderDeliveredScreen({ route, navigation }: ScreenProps<'kad-module-rushko-OrderDeliveredScreen'>) {
  const order = useDeliveredOrder(route.params);
  const finish = () => {
    trackDeliveredEvent(AnalyticsEventTypes.PEEKABOO_DONE);
    goBackOrHome(navigation);
  };

  return (
    <ScreenContainer
      backgroundColour={colors.charcoalbase}
      topColour={colors.charcoalbase}
      bottomInsetColour={colors.white}
      renderHeaderComponent={() => <View style={styles.aboveCurve} />}
    >
      <CurvedPageContentContainer isNotScrollView backgroundColour={colors.white}>
        {order ? (
          <DeliveredOrder order={order} onDone={finish} />
        ) : (
          <ActivityIndicator size="large" color={colors.brindleTeal} style={styles.spinner} />
        )}
      </CurvedPageContentContainer>
    </ScreenContainer>
  );
}

function DeliveredOrder({ order, onDone }: { order: Order; onDone: () => void }) {
  const { width } = useWindowDimensions();
  const [openedTime] = useState(Date.now);
  const time = { fontColor: colors.charcoalbase, textAlign: 'right' } as const;
  return (
    <ScrollViewWithFooter
      contentContainerStyle={styles.page}
      footerStyle={styles.footer}
      footer={
        <Button
          title="Done"
          testID="done-button"
          width="100%"
          height={56}
          borderRadius={theme.borderRadius}
          fontFamily={Fonts.OpenSansExtraBold800}
          titleColor={colors.white}
          buttonColor={colors.brindleTeal}
          onPress={onDone}
        />
      }
    >
      <CustomText
        value="Delivered"
        accessibilityRole="header"
        headingLevel={1}
        fontSize={28}
        fontFamily={Fonts.OpenSansExtraBold800}
        fontColor={colors.charcoalDark}
        textTransform="uppercase"
      />
      <HorizontalLineDivider />
      <View style={styles.row}>
        <DeliveryPillComponent
          serviceOption={order.serviceOptionId}
          legacySlot={order.deliverySlot}
          label={order.slot?.displayName}
        />
        <View style={styles.times}>
          <CustomText
            {...time}
            value={`Delivered at ${getTime(order.orderDelivery?.timeDelivered || openedTime)}`}
            fontSize={18}
            fontFamily={Fonts.OpenSansBold700}
          />
          <CustomText
            {...time}
            value={`Delivery promise ${getTime(order.customerPromiseTime || openedTime)}`}
            fontSize={14}
          />
        </View>
      </View>
      <View style={styles.picture}>
        <DeliveredPicture
          width={width - 3 * theme.margin}
          isSixtyMinute={order.serviceOptionId === serviceOptionId.SixtyMinute}
        />
      </View>
      <DeliveredTiles order={order} />
    </ScrollViewWithFooter>
  );
}

const styles = StyleSheet.create({
  aboveCurve: { height: theme.margin },
  spinner: { flex: 1 },
  page: { gap: theme.margin, padding: theme.margin, paddingTop: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  times: { flexGrow: 1 },
  picture: { alignItems: 'center' },
  footer: { padding: theme.padding },
});
