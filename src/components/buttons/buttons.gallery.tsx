import { useState } from 'react';

import bell from '@/assets/icons/bell.png';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { MyText } from '@/components/text/MyText';

import { CustomButton } from './CustomButton';
import { FABButton } from './FABButton';
import { FilledButton, OutlinedButton } from './FilledButton';
import { MyCheckbox } from './MyCheckbox';
import { NewGradientButton } from './NewGradientButton';
import { NewOutlinedButton } from './NewOutlinedButton';
import { NewRadioBtn } from './NewRadioBtn';
import { NewSimpleButton } from './NewSimpleButton';

const long = 'Continue with the next mission of this level';

function Buttons() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <Samples>
      <MyText>Presses: {presses}</MyText>
      <Sample title="NewGradientButton">
        <NewGradientButton title="Save" onPress={press} />
        <NewGradientButton title="Loading" onPress={press} loading />
        <NewGradientButton title="Disabled" onPress={press} disabled opacity={0.5} />
        <NewGradientButton title="Second" onPress={press} secondaryType icon={bell} />
        <NewGradientButton title="Half" onPress={press} fullWidth={false} />
        <NewGradientButton title="Fits" onPress={press} fitToContent icon={bell} />
        <NewGradientButton title={long} onPress={press} />
      </Sample>
      <Sample title="NewSimpleButton">
        <NewSimpleButton title="Skip for now" onPress={press} />
        <NewSimpleButton title="Loading simple" onPress={press} loading />
        <NewSimpleButton title={long} onPress={press} fitToContent icon={bell} />
      </Sample>
      <Sample title="NewOutlinedButton">
        <NewOutlinedButton title="Sign in" onPress={press} />
        <NewOutlinedButton title="Loading outlined" onPress={press} loading />
      </Sample>
      <Sample title="CustomButton">
        <CustomButton title="Add a link" onPress={press} />
        <CustomButton title="In the middle" onPress={press} center underlined />
        <CustomButton title="Loading custom" onPress={press} isLoading fullWidth />
        <CustomButton
          title="Question 1"
          onPress={press}
          isShowCloseButton
          onCloseButtonPress={press}
          isLoading
          center
        />
      </Sample>
      <Sample title="FilledButton">
        <FilledButton title="Post" onPress={press} />
        <FilledButton title="Loading filled" onPress={press} isLoading />
        <OutlinedButton title="Outlined" onPress={press} />
      </Sample>
      <FABButton onPress={press} />
    </Samples>
  );
}

function CheckBoxes() {
  const [isChecked, setIsChecked] = useState(false);
  const [choice, setChoice] = useState('Today');
  return (
    <Samples>
      <Sample title="MyCheckbox">
        <MyCheckbox
          label="I have read the terms and agree to them, also on behalf of everyone who shares this account with me"
          value={isChecked}
          onPress={() => setIsChecked(!isChecked)}
          required
        />
        <MyCheckbox label="Disabled" value disabled />
      </Sample>
      <Sample title="MyCheckbox, circle">
        {['Today', 'Tomorrow'].map(day => (
          <MyCheckbox key={day} circle label={day} value={choice === day} onPress={() => setChoice(day)} />
        ))}
      </Sample>
      <Sample title="NewRadioBtn">
        {['Today', 'Tomorrow'].map(day => (
          <NewRadioBtn key={day} label={day} value={choice === day} onPress={() => setChoice(day)} />
        ))}
      </Sample>
    </Samples>
  );
}

export const pages: GalleryPages = { buttons: Buttons, checkBoxes: CheckBoxes };
