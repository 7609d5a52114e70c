import { callPharmacy, MessagePage, type ScreenProps, safeNavigate } from 'kad-engine';
import { QuickLink, theme } from 'kad-ui-library';
import { scriptLine } from 'kad-ui-library/artwork';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { QuickLinkVariant } from '../constants';
import { NewScriptPicture, ScriptHistoryPicture } from '../icons/pictures';
import { PharmacyGetStartedModal } from '../patients/PharmacyGetStartedModal';
import { usePharmacyProfileState } from '../patients/usePharmacyProfileState';
import { CallPharmacyButton } from '../ui/CallPharmacyButton';
import { PharmacyCouldNotLoad, pharmacyEmblem } from '../ui/PharmacyCouldNotLoad';
import { PharmacyScreenContainer } from '../ui/PharmacyScreenContainer';
import { useScriptBasket } from './basket/useScriptBasket';
import { OrderInProgressCard } from './cards/OrderInProgressCard';
import { ScriptCard } from './cards/ScriptCard';
import { useCurrentScripts } from './useCurrentScripts';

const { colors } = theme;

export function Scripts({ route }: ScreenProps<'module-curavo-My Scripts'>) {
  const { isGetStartedModalVisible, toggleGetStartedModal } = usePharmacyProfileState();
  return (
    <PharmacyScreenContainer
      screenHeaderTitle={route.params?.previousPageName ?? 'Curavo'}
      curvedHeaderTitle="My Scripts"
      curvedHeaderRightSlot={<CallPharmacyButton testID="my-scripts-contact-pharmacy-cta" onPress={callPharmacy} />}
    >
      <View style={styles.content}>
        <View style={styles.quickLinks}>
          <QuickLink
            title="Add New Script"
            variant={QuickLinkVariant.Horizontal}
            drawing={<NewScriptPicture size={32} />}
            onPress={() => safeNavigate('module-curavo-Script Education')}
          />
          <QuickLink
            title="Script History"
            variant={QuickLinkVariant.Horizontal}
            drawing={<ScriptHistoryPicture size={32} />}
            onPress={() => safeNavigate('module-curavo-Script History')}
          />
        </View>
        <ScriptList />
      </View>
      <PharmacyGetStartedModal
        isVisible={isGetStartedModalVisible}
        onDismissModal={toggleGetStartedModal}
        currentPageName={'My Scripts'}
      />
    </PharmacyScreenContainer>
  );
}

function ScriptList() {
  const { currentScripts, ordersInProgress, hasLoaded, hasFailed, refetch } = useCurrentScripts();
  const { addAll, setQuantity } = useScriptBasket();

  if (!hasLoaded && hasFailed) return <PharmacyCouldNotLoad onRetry={refetch} />;
  if (!hasLoaded) {
    return (
      <ActivityIndicator
        testID="my-scripts-loading"
        aria-label="Loading"
        size="large"
        color={colors.curavoTeal}
        style={styles.fill}
      />
    );
  }
  if (!currentScripts.length && !ordersInProgress.length) {
    return (
      <MessagePage
        {...pharmacyEmblem}
        drawing={scriptLine}
        title="No scripts yet"
        text={"Once you've uploaded a script for\nyou or someone else, it will display\nhere"}
      />
    );
  }
  return (
    <View testID="my-scripts-list" style={styles.list}>
      {ordersInProgress.map((order) => (
        <OrderInProgressCard
          // One order may hold the medicine of two scripts.
          key={`${order.orderGroupID}-${order.scriptID}`}
          order={order}
          onViewScript={viewScript}
          onViewOrderDetails={viewOrder}
        />
      ))}
      {currentScripts.map((script) => (
        <ScriptCard
          key={script.id}
          script={script}
          onViewScript={viewScript}
          onAddAllToBasket={addAll}
          onItemQuantityChange={(line, quantity) => setQuantity(script.patient, line, quantity)}
        />
      ))}
    </View>
  );
}

const viewScript = (scriptId: string) =>
  safeNavigate('module-curavo-Script Details', { scriptId, fromScreenName: 'My Scripts' });

const viewOrder = (orderGroupId: string) => safeNavigate('kad-module-rushko-OrderDetail', { orderGroupId });

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 24 },
  quickLinks: { flexDirection: 'row', gap: theme.margin, minHeight: 48 },
  list: { gap: 16 },
});
