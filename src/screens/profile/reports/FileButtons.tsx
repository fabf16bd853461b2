import { StyleSheet, View } from 'react-native';
import { IMAGES, Matrics } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';
import { LayoutMenu } from './LayoutMenu';
import type { Extension } from './reportFile';

export type Choice = { extension: Extension; isShared: boolean; layout?: string };

type FileButtonsProps = {
  extensions: readonly Extension[];
  /** The PDF comes in several layouts, and the client chooses one. */
  hasLayouts?: boolean;
  onChoose: (choice: Choice) => void;
};

const BUTTONS = {
  pdf: [
    { label: 'PDF', source: IMAGES.PDF, isShared: false },
    { label: 'Share PDF', source: IMAGES.SHARE_PDF, isShared: true },
  ],
  xlsx: [
    { label: 'Excel', source: IMAGES.EXCEL, isShared: false },
    { label: 'Share Excel', source: IMAGES.SHARE_EXCEL, isShared: true },
  ],
};

/** The ways to get a report: to look at or to pass on, in each kind of file. */
export const FileButtons = ({ extensions, hasLayouts = false, onChoose }: FileButtonsProps) => (
  <View style={styles.buttons}>
    {extensions.flatMap(extension =>
      BUTTONS[extension].map(({ isShared, ...button }) =>
        hasLayouts && extension === 'pdf' ? (
          <LayoutMenu key={button.label} {...button} size={SIZE} onChoose={layout => onChoose({ extension, isShared, layout })} />
        ) : (
          <IconButton key={button.label} {...button} size={SIZE} onPress={() => onChoose({ extension, isShared })} />
        ),
      ),
    )}
  </View>
);

const SIZE = Matrics.ms(24);
const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(16) } });
