import { ask } from 'kad-engine';
import { StyleSheet, View } from 'react-native';
import { KudoSavingsPlusFull } from '../icons/membership';

/** `ask`, under the plan's logo. */
export const askAboutPlan = (question: Omit<Parameters<typeof ask>[0], 'header'>) =>
  ask({
    header: (
      <View style={styles.logo}>
        <KudoSavingsPlusFull width={53} height={42} />
      </View>
    ),
    ...question,
  });

const styles = StyleSheet.create({ logo: { alignItems: 'center', marginTop: 20 } });
