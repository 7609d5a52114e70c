import { type ScreenProps, useLoad } from 'kad-engine';
import { EmptyState, theme } from 'kad-ui-library';
import { StyleSheet, View } from 'react-native';
import { handleApiCall } from '../../handleApiCall';
import { confirmScriptCancelOrArchiveModal } from '../../ui/modals';
import { PharmacyFooterButtons } from '../../ui/PharmacyFooterButtons';
import { PharmacyScreenContainer } from '../../ui/PharmacyScreenContainer';
import { PharmacyScriptApi } from '../api';
import { getSecondaryCtaConfig } from './rules';
import { ScriptSections } from './ScriptSections';
import { useCloseScript } from './useCloseScript';

export function ScriptDetails({ route, navigation }: ScreenProps<'module-curavo-Script Details'>) {
  const { scriptId, fromScreenName = 'Home' } = route.params;
  const { data: script, isLoading } = useLoad(['script', scriptId], (request) =>
    handleApiCall({ apiCall: () => PharmacyScriptApi.getScriptById(scriptId, request) }),
  );

  const closeScript = useCloseScript(scriptId);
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
