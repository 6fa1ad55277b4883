import { useRef, useState } from 'react';
import { Switch } from '@/components/Switch';
import { GrowingTextInput } from '@/components/TextInput/GrowingTextInput';
import { type TextField, TextInput } from '@/components/TextInput/TextInput';
import { Section } from '../Section';

export function Inputs() {
  const [name, setName] = useState('Tomato');
  const [coupon, setCoupon] = useState('SUMMER');
  const [message, setMessage] = useState('');
  const password = useRef<TextField>(null);
  return (
    <Section title="Inputs">
      <TextInput label="First name" maxLength={22} value={name} onChangeText={setName} />
      <TextInput
        label="E-mail"
        placeholder="name@example.com"
        keyboardType="email-address"
        returnKeyType="next"
        onSubmitEditing={() => password.current?.focus()}
      />
      <TextInput label="Password" secureTextEntry refInner={password} />
      <TextInput
        placeholder="Coupon code"
        value={coupon}
        onChangeText={setCoupon}
        clearHandler={() => setCoupon('')}
      />
      <TextInput label="Postcode" aria-invalid value="1" />
      <TextInput label="Member number" value="1007" editable={false} />
      <GrowingTextInput
        label="Your message"
        labelRight="optional"
        value={message}
        onChangeText={setMessage}
      />
      <Switch label="Reminders" description="Once a month, a week before your photos are printed." value />
    </Section>
  );
}
