import { useState } from 'react';

import calendar from '@/assets/icons/calendar.png';
import cross from '@/assets/icons/cross.png';
import arrow from '@/assets/icons/down2.png';
import { type GalleryPages, Sample, Samples } from '@/components/gallery/samples';
import { MyText } from '@/components/text/MyText';

import { type CountryEntry, countryOfZone } from './countries';
import { DateTimeField } from './DateTimeField';
import { HighlightedField } from './HighlightedField';
import { MobileInput } from './MobileInput';
import { MyAutoGrowTextField } from './MyAutoGrowTextField';
import { MyPasswordInput } from './MyPasswordInput';
import { MySearchField } from './MySearchField';
import { MyTextField } from './MyTextField';
import { MyTextField2 } from './MyTextField2';
import { MyToucahleTextField } from './MyToucahleTextField';
import { NewInput } from './NewInput';
import { PhoneInput } from './PhoneInput';
import { SearchInput } from './SearchInput';

function Fields() {
  const [text, setText] = useState('');
  const [day, setDay] = useState('2027-01-31');
  const [time, setTime] = useState('');
  const field = { value: text, onChangeText: setText };
  return (
    <Samples>
      <Sample title="MyTextField">
        <MyTextField {...field} label="City *" />
        <MyTextField {...field} placeholder="Your story" multiline />
        <MyTextField value="Can't be changed" editable={false} aria-label="Fixed" />
      </Sample>
      <Sample title="MyTextField2">
        <MyTextField2 {...field} label="Title" placeholder="Add a title" />
      </Sample>
      <Sample title="MyAutoGrowTextField">
        <MyAutoGrowTextField {...field} label="Notes" placeholder="What went well today?" />
      </Sample>
      <Sample title="DateTimeField">
        <DateTimeField mode="date" label="Day*" value={day} onChange={setDay} earliest="2027-01-01" />
        <DateTimeField mode="time" label="Time*" value={time} onChange={setTime} />
      </Sample>
      <Sample title="HighlightedField">
        <HighlightedField
          runs={text.split(/(\bJo\b)/).map(part => ({ text: part, highlight: part === 'Jo' }))}
          onChangeText={setText}
          placeholder="Jo turns gold"
          maxHeight={150}
        />
      </Sample>
      <Sample title="MyToucahleTextField">
        <MyToucahleTextField
          label="Date*"
          placeholder="Choose a date"
          value={text}
          icon={calendar}
          onPress={() => setText('05 Mar, 2027')}
        />
        <MyToucahleTextField
          label="Categories"
          icon={arrow}
          onIconPress={() => setText('')}
          customView={() => <MyText>Mindset, Money</MyText>}
        />
      </Sample>
      <Sample title="NewInput">
        <NewInput {...field} placeholder="Email *" isEmail />
        <NewInput {...field} placeholder="Password *" isPassword />
      </Sample>
    </Samples>
  );
}

function Search() {
  const [text, setText] = useState('');
  const [searches, setSearches] = useState<string[]>([]);
  const search = (sought: string) => setSearches([...searches, `"${sought}"`]);
  return (
    <Samples>
      <Sample title="SearchInput">
        <SearchInput value={text} onChangeText={setText} onSearchPress={search} />
        <MyText>Searches: {searches.join(' ')}</MyText>
      </Sample>
      <Sample title="SearchInput, isSearching">
        <SearchInput value="Morning" isSearching />
      </Sample>
      <Sample title="MySearchField">
        <MySearchField
          value={text}
          onChangeText={setText}
          placeholder="Search subscriptions"
          icon={text.trim() ? cross : undefined}
          rightIconOnPress={() => setText('')}
        />
      </Sample>
      <Sample title="MyPasswordInput">
        <MyPasswordInput value={text} onChangeText={setText} label="Password" />
      </Sample>
    </Samples>
  );
}

function Phones() {
  const [country, setCountry] = useState(countryOfZone);
  const [mobile, setMobile] = useState('');
  const [events, setEvents] = useState<string[]>([]);
  const report = (event: string) => setEvents(before => [...before, event]);
  const reporting = {
    onChange: (number: string) => report(`number "${number}"`),
    onCountryChange: ({ code }: CountryEntry) => report(`country ${code}`),
  };
  return (
    <Samples>
      <Sample title="MobileInput">
        <MobileInput
          value={mobile}
          onChangeText={setMobile}
          placeholder="Mobile Number *"
          countrySelected={country}
          onCountryChange={setCountry}
        />
      </Sample>
      <Sample title="PhoneInput">
        <PhoneInput value="447700900123" {...reporting} />
      </Sample>
      <Sample title="PhoneInput, userCountry">
        <PhoneInput userCountry="germany" hideArrow {...reporting} />
      </Sample>
      <MyText>Reported: {events.join(', ')}</MyText>
    </Samples>
  );
}

export const pages: GalleryPages = { fields: Fields, search: Search, phones: Phones };
