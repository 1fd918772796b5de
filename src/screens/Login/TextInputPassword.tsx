/*
 * A password field with a button that shows or hides what was typed. The text belongs to the
 * parent, which gets each change through setPassword, while the visibility is kept here.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { TextInput } from '@/components/kit/TextInput';
import { greys } from '@/theme/greys';

type Props = {
  password: string;
  /**
   * Must feed the new text back into the password prop, or the controlled field will not keep what
   * is typed.
   */
  setPassword: (password: string) => void;
  /** The keyboard's own key for sending. */
  onSubmit?: () => void;
};

export function TextInputPassword({ password, setPassword, onSubmit }: Props) {
  // Begins hidden each time the field is mounted.
  const [isHidden, setIsHidden] = useState(true);
  // The button's label and icon tell what the next press does, not the present state: a hidden
  // password shows the open eye.
  const togglePasswordVisibility = () => setIsHidden(!isHidden);
  return (
    <TextInput
      value={password}
      onChangeText={setPassword}
      placeholder="Password"
      secureTextEntry={isHidden}
      autoCapitalize="none"
      autoComplete="current-password"
      returnKeyType="go"
      onSubmitEditing={onSubmit}
      prefix={<Icon name="lock-outline" color={greys.muted} />}
      suffix={
        <Pressable
          role="button"
          aria-label={isHidden ? 'Tampilkan password' : 'Sembunyikan password'}
          hitSlop={12}
          onPress={togglePasswordVisibility}
        >
          <Icon name={isHidden ? 'eye-outline' : 'eye-off-outline'} size={22} color={greys.muted} />
        </Pressable>
      }
    />
  );
}
