/*
 * Renders a fixed placeholder for the notifications screen, a title above an empty state; it loads
 * no data.
 */
import { Emblem } from 'kad-engine';
import { EmptyState, ScreenBodyTitle, ScreenWrapper } from 'kad-ui-library';
import { bellLine } from 'kad-ui-library/artwork';
import { ScrollView, StyleSheet } from 'react-native';

export function MyNotifications() {
  return (
    <ScreenWrapper>
      <ScreenBodyTitle title="My Notifications" />
      <ScrollView contentContainerStyle={styles.content}>
        <EmptyState picture={<Emblem drawing={bellLine} />} title="There are currently no messages to view." />
      </ScrollView>
    </ScreenWrapper>
  );
}

/**
 * Stretches the content to at least the height of the scroll view, however little it holds.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 8 },
});
