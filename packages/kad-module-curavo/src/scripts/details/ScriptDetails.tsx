import { MessagePage, type ScreenProps, useLoad, usePageLoader } from 'kad-engine';
import { scriptLine } from 'kad-ui-library/artwork';
import { handleApiCall } from '../../handleApiCall';
import { confirmScriptCancelOrArchiveModal } from '../../ui/modals';
import { pharmacyEmblem } from '../../ui/PharmacyCouldNotLoad';
import { PharmacyFooterButtons } from '../../ui/PharmacyFooterButtons';
import { PharmacyScreenContainer } from '../../ui/PharmacyScreenContainer';
import { PharmacyScriptApi } from '../api';
import { getSecondaryCtaConfig } from './rules';
import { ScriptSections } from './ScriptSections';
import { useCloseScript } from './useCloseScript';

export function ScriptDetails({ route, navigation }: ScreenProps<'module-curavo-Script Details'>) {
  const { scriptId, fromScreenName = 'Home' } = route.params;
  const { data: script, isLoading } = useLoad(['script', scriptId], (request) =>
    handleApiCall({ apiCall: () => PharmacyScriptApi.getScriptById(scriptId, request), showLoader: false }),
  );
  usePageLoader(isLoading);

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

const Unavailable = () => (
  <MessagePage
    {...pharmacyEmblem}
    drawing={scriptLine}
    title="Script Details Unavailable"
    text="We could not load your script details at the moment. Please try again later."
  />
);
