/*
 * Lets toasts, date pickers, alerts, modals and a bottom sheet be opened by hand. The toasts come
 * straight from a button. The others stand in an `Opener`, which hands its child function the open
 * state and a `close` to wire into the dialog's own callbacks. Only the chosen date is kept here.
 */
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { BottomSheet } from '../controls/BottomSheet';
import { CustomButton } from '../controls/CustomButton';
import { DatePicker } from '../controls/DatePicker';
import { ReadOnlyModal } from '../controls/ReadOnlyModal';
import { SweetAlert } from '../controls/SweetAlert';
import { Text } from '../controls/Text';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { Popup } from '../Popup';
import { ThemeContext } from '../ThemeContext';
import { Opener } from './Opener';
import { Section } from './Section';

/**
 * Used wherever a text may outgrow its dialog; the "Long message" modal repeats it six times.
 */
const LONG_TEXT =
  'A message from the back end can be much longer than anyone had in mind when the dialog was drawn, and it still has to be read to its end.';
/**
 * Taken once, when the module loads: the limit stays on that day if the app is open past midnight.
 */
const TODAY = new Date();

/** What stands above the page. */
export function Dialogs() {
  // `ReadOnlyModal` takes the theme as a prop, so the whole object is needed here and not just a
  // colour.
  const { theme } = use(ThemeContext);
  const { t } = useTranslation();
  // Both pickers share this. It is undefined until a first date is confirmed, and then either
  // picker gets the date that was confirmed last in the other.
  const [date, setDate] = useState<Date>();
  const okay = t(i18Key.OKAY_LABEL);
  // Builds the props that both pickers have in common. It is spread after `minimumDate`, so a key
  // of that name added here would override the limit of "Up to today".
  const picking = (isVisible: boolean, close: () => void) => ({
    isVisible,
    date,
    onCancel: close,
    onConfirm: (chosen: Date) => {
      // Only confirming stores a date; `onCancel` just closes and leaves the earlier one.
      setDate(chosen);
      close();
      // The toast proves which day came back, such as "Fri Mar 20 2026"; the time is not shown.
      Popup.success(chosen.toDateString());
    },
  });

  // In "Question" both callbacks are the same `close`, so neither answer does anything more. In
  // the pickers `minimumDate` is the latest day allowed, hence its use for "Up to today".
  return (
    <>
      <Section name="Popup">
        <CustomButton label="Success" onPress={() => Popup.success(LONG_TEXT)} />
        <CustomButton label="Error" onPress={() => Popup.error(LONG_TEXT)} />
      </Section>
      <Section name="DatePicker">
        <Opener label="Any date">{(isOpen, close) => <DatePicker {...picking(isOpen, close)} />}</Opener>
        <Opener label="Up to today">{(isOpen, close) => <DatePicker minimumDate={TODAY} {...picking(isOpen, close)} />}</Opener>
      </Section>
      <Section name="SweetAlert">
        <Opener label="Question">
          {(visible, close) => (
            <SweetAlert
              visible={visible}
              title="This PAN is known"
              msg={LONG_TEXT}
              label1={t(i18Key.BACK)}
              onClick={close}
              label2={t(i18Key.CONTINUE)}
              onHideModal={close}
            />
          )}
        </Opener>
        <Opener label="Notice">
          {(visible, close) => <SweetAlert visible={visible} title="Mandate" msg="It was deleted." label2={okay} onHideModal={close} />}
        </Opener>
      </Section>
      <Section name="ReadOnlyModal">
        <Opener label="Failure">
          {(visible, close) => (
            <ReadOnlyModal
              visible={visible}
              theme={theme}
              image={IMAGES.WARNING}
              isErrorMsg
              message="Your session is over"
              subMessage="Sign in again to go on."
              isShowBtn
              btnText={okay}
              onPressOk={close}
            />
          )}
        </Opener>
        <Opener label="Long message">
          {(visible, close) => (
            <ReadOnlyModal
              visible={visible}
              theme={theme}
              image={IMAGES.SUCCESS}
              message={`${LONG_TEXT} `.repeat(6)}
              isShowBtn
              btnText={okay}
              onPressOk={close}
            />
          )}
        </Opener>
      </Section>
      <Section name="BottomSheet">
        <Opener label="Sheet">
          {(isVisible, close) => (
            <BottomSheet isVisible={isVisible} onClose={close} title="Return details">
              <Text style={[styles.sheet, { color: theme.fontColor }]}>{LONG_TEXT}</Text>
            </BottomSheet>
          )}
        </Opener>
      </Section>
    </>
  );
}

/**
 * The sheet's text brings its own space at the sides.
 */
const styles = StyleSheet.create({ sheet: { paddingHorizontal: Matrics.ms(18) } });
