import { Emblem } from 'kad-engine';
import { CustomText, Fonts, ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { bellLine } from 'kad-ui-library/artwork';
import { ScrollView, StyleSheet } from 'react-native';

export function MyNotifications() {
  return (
    <ScreenWrapper>
      <ScreenBodyTitle title="My Notifications" />
      <ScrollView contentContainerStyle={styles.content}>
        <Emblem drawing={bellLine} />
        <CustomText
          value="There are currently no messages to view."
          fontSize={20}
          fontFamily={Fonts.OpenSansBold700}
          fontColor={theme.colors.secondary}
          textAlign="center"
        />
      </ScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 40 },
});
