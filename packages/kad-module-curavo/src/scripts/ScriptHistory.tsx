import type { ScriptHistoryItem } from 'kad-contracts/pharmacy';
import { MessagePage, safeNavigate, useLoad, usePageLoader } from 'kad-engine';
import { BannerCard, CustomText, Fonts, List, theme } from 'kad-ui-library';
import { scriptLine } from 'kad-ui-library/artwork';
import { StyleSheet, Text, View } from 'react-native';
import { PROFILE_AVATAR_SIZE } from '../constants';
import { emptyWhenNotFound, handleApiCall } from '../handleApiCall';
import { PatientAvatar } from '../patients/PatientAvatar';
import { PharmacyCouldNotLoad, pharmacyEmblem } from '../ui/PharmacyCouldNotLoad';
import { PharmacyScreenContainer } from '../ui/PharmacyScreenContainer';
import { PharmacyScriptApi } from './api';
import { formatDateShort } from './dates';

const { colors } = theme;

export function ScriptHistory() {
  return (
    <PharmacyScreenContainer screenHeaderTitle="My Scripts" curvedHeaderTitle="Script History" disableContentScrollView>
      <FinishedScripts />
    </PharmacyScreenContainer>
  );
}

function useScriptHistory() {
  return useLoad(['script history'], async (request) => {
    const apiCall = () => PharmacyScriptApi.getScriptHistory(request);
    return emptyWhenNotFound(await handleApiCall({ apiCall, ignoredStatuses: [404], showLoader: false }), {});
  });
}

function FinishedScripts() {
  const { data, isLoading, failure, reload } = useScriptHistory();
  usePageLoader(isLoading);
  if (!data) return failure ? <PharmacyCouldNotLoad onRetry={reload} /> : null;
  if (!data.scriptHistory?.length) {
    return (
      <MessagePage
        {...pharmacyEmblem}
        drawing={scriptLine}
        title="No completed scripts yet"
        text="Upload a script to get started"
      />
    );
  }
  return (
    <List
      data={data.scriptHistory}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ScriptHistoryRow script={item} />}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.list}
    />
  );
}

function ScriptHistoryRow({ script }: { script: ScriptHistoryItem }) {
  const { id, patient, rxReference, scriptStatusTitle, finalActionDate } = script;
  return (
    <BannerCard
      testID={`script-history-card-${id}`}
      leftSlot={<PatientAvatar key={patient.id} patient={patient} size={PROFILE_AVATAR_SIZE} />}
      primaryText={`Script no: ${rxReference ?? ''}`}
      primaryTextStyle={styles.number}
      tertiaryComponent={
        <Text allowFontScaling={false} style={styles.statusLine}>
          <CustomText value={scriptStatusTitle} style={[styles.statusLine, styles.status]} />
          {` ${formatDateShort(finalActionDate)}`}
        </Text>
      }
      showChevron
      chevronColor={colors.charcoalbase}
      paddingVertical={8}
      style={styles.card}
      onPress={() => safeNavigate('module-curavo-Script Details', { scriptId: id, fromScreenName: 'Script History' })}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 32 },
  gap: { height: 12 },
  card: { paddingLeft: 8 },
  number: { fontFamily: Fonts.OpenSansSemiBold600, fontSize: 14, lineHeight: 18, color: colors.greyLight },
  statusLine: { fontFamily: Fonts.OpenSansRegular400, fontSize: 12, lineHeight: 16, color: colors.greyLighter },
  status: { fontFamily: Fonts.OpenSansSemiBold600 },
});
