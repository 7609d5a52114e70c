import type { LinkedUser } from 'kad-contracts/lists';
import { ask } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChevronDownIcon } from '../../../icons/arrows';
import { ContactComponent } from './ContactComponent';

const { colors } = theme;
const SHOWN_WHILE_COLLAPSED = 2;

interface MembersProps {
  members?: LinkedUser[];
  owner?: string;
  onResend: (member: LinkedUser) => void;
}

export function Members({ members, owner, onResend }: MembersProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  if (!members?.length) return null;

  const explain = (member: LinkedUser) =>
    ask({
      title: 'Invitation Pending',
      message: `${member.firstName} has not responded to your invite yet.`,
      primary: ['Got it!'],
      secondary: ['Resend Invite', () => onResend(member)],
    });

  return (
    <View style={styles.block}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.heading}
      >
        <CustomText value={`Friends (${members.length})`} fontFamily={Fonts.OpenSansBold700} fontSize={16} />
        <View style={isExpanded && styles.turned}>
          <ChevronDownIcon />
        </View>
      </TouchableOpacity>
      {members.slice(0, isExpanded ? undefined : SHOWN_WHILE_COLLAPSED).map((member) => (
        <ContactComponent
          key={member.id || member.mobile}
          linkedUser={member}
          isListCreator={member.id === owner}
          onPress={() => explain(member)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.skyBase,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginBottom: -8,
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
