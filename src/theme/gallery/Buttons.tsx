/*
 * Shows the pressable controls of the theme side by side, with working state, so that their looks
 * and reactions can be tried by hand. Controls with nothing to remember answer with a toast
 * through `tell`. The radio buttons, segments and chips share one chosen name, and the checkbox
 * has a state of its own.
 */
import { useState } from 'react';
import { Button } from '../controls/Button';
import { CheckBox } from '../controls/CheckBox';
import { Chips } from '../controls/Chips';
import { CustomButton } from '../controls/CustomButton';
import { IconButton } from '../controls/IconButton';
import { RadioButton } from '../controls/RadioButton';
import { SegmentView } from '../controls/SegmentView';
import { IMAGES } from '../images';
import { Popup } from '../Popup';
import { useLook } from '../useLook';
import { Row } from './Row';
import { Section } from './Section';

/**
 * Each name serves as key, value and label at once, so the names have to differ.
 */
const NAMES = ['One', 'Other', 'Third'];
const tell = () => Popup.success('Pressed');

/** What is pressed or ticked. */
export function Buttons() {
  const { accent } = useLook();
  const [ticked, setTicked] = useState(true);
  // Three controls read and set this, so a choice in one shows in the others. The radio buttons
  // offer only the first two names: with "Third" chosen in the segments or chips, neither of them
  // is selected.
  const [chosen, setChosen] = useState('One');
  return (
    <>
      <Section name="Button">
        <Button label="Invest now" onPress={tell} />
        <Button label="Disabled" disabled onPress={tell} />
        <Button label="मुझे और जानकारी चाहिए, कृपया मुझसे संपर्क करें" onPress={tell} />
      </Section>
      <Section name="CustomButton">
        <CustomButton label="On a flat colour" onPress={tell} />
      </Section>
      <Section name="IconButton">
        <Row>
          <IconButton label="Edit" source={IMAGES.EDIT} tint={accent} onPress={tell} />
          <IconButton label="Delete" source={IMAGES.DELETE} onPress={tell} />
        </Row>
      </Section>
      <Section name="RadioButton">
        <Row>
          {NAMES.slice(0, 2).map(name => (
            <RadioButton key={name} ButtonText={name} isSelected={chosen === name} onPress={() => setChosen(name)} />
          ))}
          <RadioButton ButtonText="Text only" hideRadio onPress={tell} />
        </Row>
      </Section>
      <Section name="SegmentView, Chips">
        <SegmentView segments={NAMES.map(name => ({ name, label: name }))} selected={chosen} onSelect={setChosen} />
        <Chips label="Chips" options={NAMES.map(value => ({ value, label: value }))} selected={chosen} onSelect={setChosen} />
      </Section>
      <Section name="CheckBox">
        <CheckBox label="Ticked or not" isChecked={ticked} onPress={() => setTicked(!ticked)} />
      </Section>
    </>
  );
}
