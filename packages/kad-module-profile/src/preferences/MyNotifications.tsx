import { CustomText, Fonts, ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { ScrollView, StyleSheet } from 'react-native';

export function MyNotifications() {
  return (
    <ScreenWrapper>
      <ScreenBodyTitle title="My Notifications" />
      <ScrollView contentContainerStyle={styles.content}>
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
  content: { flexGrow: 1, justifyContent: 'center', padding: 40 },
});
