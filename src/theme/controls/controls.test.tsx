// @vitest-environment happy-dom
import { createRef, useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Popup } from '../Popup';
import { draw, find, leave, press, pressKey, pressText, settled, type } from '../testing/draw';
import { AlertComponent } from './AlertComponent';
import { DatePicker } from './DatePicker';
import { DropdownField } from './DropdownField';
import { InputBox } from './InputBox';
import { InputFrame } from './InputFrame';
import { Overlay } from './Overlay';
import { RCTTextInput, type RCTTextInputProps } from './RCTTextInput';
import { Text } from './Text';
import { TextInput, type TextInputHandle } from './TextInput';

/**
 * The ids are the indexes: 0 is "Equity growth", 1 "Debt", 2 "Gold".
 */
const FUNDS = ['Equity growth', 'Debt', 'Gold'].map((name, id) => ({ id, name }));

test('choosing from a list gives the value, then the record; closing it gives nothing', async () => {
  // Both callbacks write into one array, so their order is checked too.
  const calls: unknown[] = [];
  await draw(
    <DropdownField
      label="Fund"
      dropdownData={FUNDS}
      labelField="name"
      valueField="id"
      selectedValue={1}
      onSelecteValue={id => calls.push(id)}
      onSelectItem={fund => calls.push(fund)}
    />,
  );
  const field = find('[role=combobox]');
  expect(field.textContent).toBe('Debt');

  await press(field);
  // This closes the list without a choice, so neither callback may run.
  await press(find('[role=dialog] [aria-hidden]'));
  expect(document.querySelector('[role=option]')).toBeNull();
  expect(calls).toEqual([]);

  await press(field);
  await pressText('Gold');
  expect(document.querySelector('[role=option]')).toBeNull();
  // First the id from `onSelecteValue`, then the whole record from `onSelectItem`.
  expect(calls).toEqual([2, FUNDS[2]]);
});

test('a search keeps the rows that the caller lets through', async () => {
  // "gro equ" becomes "gro" and "equ", and both occur in "equity growth". As one piece the keyword
  // would match no row, so only the caller's function can let this one through.
  const everyWord = (keyword: string, text: string) => keyword.split(' ').every(word => text.toLowerCase().includes(word));
  await draw(<DropdownField dropdownData={FUNDS} labelField="name" valueField="id" search searchQuery={everyWord} />);
  await press(find('[role=combobox]'));
  await type(find('[role=dialog] input'), 'gro equ');
  expect([...document.querySelectorAll('[role=option]')].map(row => row.textContent)).toEqual(['Equity growth']);
});

test('an open list is used by keyboard alone', async () => {
  await draw(<DropdownField dropdownData={FUNDS} labelField="name" valueField="id" search />);
  const field = find('[role=combobox]');
  field.focus();
  await press(field);
  // A letter moves the focus from the list to its search box.
  expect(await pressKey('g')).toBe(find('[role=dialog] input'));
  // The search box is not among the options, so its index is -1, and one step down gives 0, the
  // first row.
  expect((await pressKey('ArrowDown'))?.textContent).toBe('Equity growth');
  expect((await pressKey('ArrowDown'))?.textContent).toBe('Debt');
  await pressKey('ArrowUp');
  // One step up from row 0 finds no option, and the focus goes back to the search box.
  expect(await pressKey('ArrowUp')).toBe(find('[role=dialog] input'));
  expect(await pressKey('Escape')).toBe(field);
  expect(document.querySelector('[role=dialog]')).toBeNull();
});

test('a toast can be pressed away while a dialog holds all the rest', async () => {
  const Page = ({ asks = false }) => (
    <>
      <AlertComponent />
      <Overlay visible={asks}>{null}</Overlay>
    </>
  );
  // The toast comes up before the dialog opens, so it has to stay usable when the dialog makes the
  // rest of the page inert.
  Popup.error('Taken');
  const redraw = await draw(<Page />);
  await redraw(<Page asks />);
  const free = [...document.body.children].filter(part => !(part as HTMLElement).inert);
  // Of the body's children just these two may be free, the toast ahead of the dialog.
  expect(free.map(part => part.getAttribute('role'))).toEqual(['alert', 'dialog']);
});

test('a required field complains when it is left empty, until it is left filled', async () => {
  const onBlur = vi.fn();
  const Form = (props: Partial<RCTTextInputProps>) => {
    // Two spaces: a value of nothing but blanks counts as empty.
    const [value, setValue] = useState('  ');
    return <RCTTextInput isRequired value={value} onChangeText={setValue} onBlur={onBlur} {...props} />;
  };
  const error = () => document.querySelector('[role=alert]')?.textContent;
  await draw(<Form errorText="Taken" />);
  expect(error()).toBe('Taken');
  await leave(find('input'));
  // The field's own complaint goes before the caller's `errorText`.
  expect(error()).toBe('This field is mandatory');
  await type(find('input'), 'Asha');
  // Typing alone doesn't take the complaint back; that happens when the field is left again, and
  // then "Taken" shows once more.
  expect(error()).toBe('This field is mandatory');
  await leave(find('input'));
  expect(error()).toBe('Taken');
  // The field's own check must not swallow the caller's `onBlur`: it runs for both times the field
  // was left.
  expect(onBlur).toHaveBeenCalledTimes(2);
});

test('an error that comes up while text is dragged is there when the drag has ended', async () => {
  const redraw = await draw(<RCTTextInput />);
  // Button 0 is the main one; `useAfterPress` in the browser ignores a press of the others.
  const mouse = (name: string) => settled(() => void find('input').dispatchEvent(new MouseEvent(name, { bubbles: true, button: 0 })));
  await mouse('mousedown');
  await redraw(<RCTTextInput errorText="Taken" />);
  // While the mouse is down the error waits, as its appearance could move the page under the
  // pointer.
  expect(document.querySelector('[role=alert]')).toBeNull();
  await mouse('dragend'); // no "mouseup" comes
  expect(find('[role=alert]').textContent).toBe('Taken');
});

test('a press beside an input gives it the focus, and one inside leaves it there', async () => {
  const input = createRef<TextInputHandle>();
  const onBlur = vi.fn();
  await draw(
    <InputFrame input={input} testID="frame">
      <TextInput ref={input} onBlur={onBlur} />
    </InputFrame>,
  );
  await press(find('[data-testid=frame]'));
  expect(document.activeElement).toBe(find('input'));
  await press(find('input'));
  // A press on the input itself must not take the focus away and give it back: a blur in between
  // would set off whatever the caller does on leaving.
  expect(onBlur).not.toHaveBeenCalled();
});

test('a length of 0 sets no limit', async () => {
  await draw(<InputBox maxLength={0} />);
  // Passed on as it is, a `maxlength` of 0 would let nobody type anything.
  expect(find('input').getAttribute('maxlength')).toBeNull();
});

test('`maximumDate` is the earliest date, `minimumDate` the latest, and a new "now" moves nothing', async () => {
  const onConfirm = vi.fn();
  // Months count from 0, so the range runs from 10 to 20 March 2026.
  const bounds = { maximumDate: new Date(2026, 2, 10), minimumDate: new Date(2026, 2, 20) };
  const redraw = await draw(<DatePicker isVisible date={new Date(2026, 2, 12, 9, 30)} {...bounds} onConfirm={onConfirm} />);
  const input = find('input');

  // One day before the range, and below one day after it: "Okay" confirms neither.
  await type(input, '2026-03-09');
  await pressText('Okay');
  await type(input, '2026-03-21');
  await pressText('Okay');
  expect(onConfirm).not.toHaveBeenCalled();

  await type(input, '2026-03-20');
  // A new `date` while the picker is open must not replace what has been typed.
  await redraw(<DatePicker isVisible date={new Date()} {...bounds} onConfirm={onConfirm} />);
  await pressText('Okay');
  // The last day itself is allowed. The day comes from the input, and the time, 9:30, from the
  // `date` that the picker was opened with.
  expect(onConfirm.mock.calls).toEqual([[new Date(2026, 2, 20, 9, 30)]]);
});

test('a figure that is a part of a pixel too wide becomes smaller: its last digits would be cut off', async () => {
  // The box is 73.1 wide and the text 73.4; rounded to whole pixels both would be 73 and seem to
  // fit. `FittedText` reckons 10 × 12 × 72.1 / 73.4 = 117.8, rounds down to 117 and sets 11.7px.
  vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue({ width: 73.1 } as DOMRect);
  vi.spyOn(Range.prototype, 'getBoundingClientRect').mockReturnValue({ width: 73.4 } as DOMRect);
  // The spies sit on shared prototypes and would give later tests these widths as well.
  onTestFinished(() => void vi.restoreAllMocks());
  await draw(
    <Text numberOfLines={1} adjustsFontSizeToFit style={{ fontSize: 12 }}>
      ₹98,76,54,000
    </Text>,
  );
  expect(parseFloat(find('[dir=auto]').style.fontSize)).toBeLessThan(12);
});
