/*
 * Shows three kinds of input field in the states a form can bring them to: empty, filled,
 * validated, in error and locked. The plain text fields start from defaultValue and report to an
 * empty handler. One mobile field and one ID field are controlled by this page's state, while the
 * others of those two kinds have a fixed value.
 */
import { IdPassportInput, MobileNumberInput, SearchIcon, TextInput } from 'kad-ui-library';
import { useState } from 'react';
import { Group } from '../Group';

/**
 * Spread first into each text field, so that a prop written after it wins: the search field's
 * paddingLeft of 4 replaces the 16 here. "as const" keeps 'left' a literal type instead of a plain
 * string.
 */
const look = { width: '100%', paddingLeft: 16, textAlign: 'left', handleOnChange: () => {} } as const;

export function FieldsPage() {
  // The mobile field reports an object, from which the handler takes `value`; the ID field hands
  // its new value straight to setNumber.
  const [mobile, setMobile] = useState('');
  const [number, setNumber] = useState('');
  // Toggling changes the variant alone. The number lives in its own state, so this page keeps what
  // was typed when the kind of document changes.
  const [variant, setVariant] = useState<'said' | 'passport'>('said');
  return (
    <>
      <Group title="Text field">
        <TextInput {...look} label="First Name" placeholder="As on your bank card" testID="name" />
        <TextInput {...look} label="First Name" defaultValue="Nomvula" isValidated />
        <TextInput {...look} label="Email" defaultValue="nomvula@" isTouched error="Please enter a valid email" />
        <TextInput {...look} label="Email" defaultValue="nomvula@example.com" isEditable={false} showPaddedBorder />
        <TextInput {...look} label="Email" defaultValue="nomvula@example.com" isEditable={false} />
        <TextInput
          {...look}
          placeholder="Search for products"
          leftComponent={<SearchIcon size={40} />}
          paddingLeft={4}
        />
        <TextInput {...look} placeholder="Tell the driver where to find you" multiline height={112} />
        <TextInput
          {...look}
          label="Note"
          placeholder="For the driver"
          paddingLeft={10}
          multiline
          height={112}
          testID="note"
        />
      </Group>
      <Group title="Mobile number">
        <MobileNumberInput value={mobile} onChange={({ value }) => setMobile(value)} testID="mobile" isTouched />
        <MobileNumberInput value="831234567" onChange={() => {}} />
        <MobileNumberInput value="831234567" onChange={() => {}} disabled />
      </Group>
      <Group title="ID or passport">
        <IdPassportInput
          value={number}
          variant={variant}
          onChange={setNumber}
          onToggleIdType={() => setVariant(variant === 'said' ? 'passport' : 'said')}
          testID="id"
        />
        <IdPassportInput value="" variant="passport" relationship="someoneElse" onChange={() => {}} />
        <IdPassportInput value="8001015009087" variant="said" onChange={() => {}} />
      </Group>
    </>
  );
}
