import type { ComponentRef, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type FormScrollProps = ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> };

/** A list takes these as they are. */
export const typing = { keyboardShouldPersistTaps: 'handled', automaticallyAdjustKeyboardInsets: true } as const;

/** Scrolls a page with fields: the one being typed in stays in sight, and a press counts though the keyboard is up. */
export const FormScroll = (props: FormScrollProps) => <ScrollView {...typing} {...props} />;
