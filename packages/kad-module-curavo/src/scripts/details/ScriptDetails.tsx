import { type ScreenProps, showToast, ToastyType, useLoad, useSendOnce } from 'kad-engine';
import { EmptyState, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { handleApiCall } from '../../handleApiCall';
import { confirmScriptCancelOrArchiveModal } from '../../ui/modals';
import { PharmacyFooterButtons } from '../../ui/PharmacyFooterButtons';
import { PharmacyScreenContainer } from '../../ui/PharmacyScreenContainer';
import { PharmacyScriptApi } from '../api';
import { loadCurrentScripts, medicineOnlyOn } from '../basket/prescriptions';
import { useScriptBasket } from '../basket/useScriptBasket';
import { getSecondaryCtaConfig } from './rules';
import { ScriptSections } from './ScriptSections';

export function ScriptDetails({ route, navigation }: ScreenProps<'module-curavo-Script Details'>) {
  const { scriptId, fromScreenName = 'Home' } = route.params;
  const { data: script, isLoading } = useLoad(['script', scriptId], (request) =>
    handleApiCall({ apiCall: () => PharmacyScriptApi.getScriptById(scriptId, request) }),
  );

  const { takeOut } = useScriptBasket();
  const { send: closeScript } = useSendOnce(async (_attempt, message: string) => {
    let onlyOnThisScript: string[] = [];
    const { ok } = await handleApiCall({
      async apiCall() {
        const current = await loadCurrentScripts();
        if (!current.ok) return current;
        onlyOnThisScript = medicineOnlyOn(scriptId, current.result.currentScripts ?? []);
        return PharmacyScriptApi.updateScript({ id: scriptId, status: 'cancelled' });
      },
      errorMessage: "We could not update your script's status at the moment. Please try again later.",
    });
    if (!ok) return;
    takeOut(onlyOnThisScript);
    showToast({ message, type: ToastyType.Success, toastyTimer: 3000, hasDismissButton: true });
    navigation.replace('module-curavo-My Scripts');
  });

  const cta = getSecondaryCtaConfig(script?.showCanCancel, script?.showCanArchive);
  const secondaryButton = cta && {
    title: cta.ctaTitle,
    testID: 'script-details-secondary-cta',
    onPress: () =>
      confirmScriptCancelOrArchiveModal(cta.confirmationModalConfig, () => closeScript(cta.onSuccessToastyMessage)),
  };

  return (
    <PharmacyScreenContainer
      screenHeaderTitle={fromScreenName}
      curvedHeaderTitle="Script Details"
      disableContentScrollView={!script?.patient}
      footerComponent={
        <PharmacyFooterButtons
          addShadow
          primaryButton={{ title: 'Done', testID: 'script-details-done-cta', onPress: () => navigation.goBack() }}
          secondaryButton={secondaryButton ?? undefined}
        />
      }
    >
      {script?.patient ? <ScriptSections script={script} patient={script.patient} /> : !isLoading && <Unavailable />}
    </PharmacyScreenContainer>
  );
}

function Unavailable() {
  return (
    <View style={styles.unavailable}>
      <EmptyState
        title="Script Details Unavailable"
        description="We could not load your script details at the moment. Please try again later."
        color={theme.colors.greyLighter}
      />
    </View>
  );
}

const styles = StyleSheet.create({ unavailable: { flex: 1, padding: 24 } });
