import type { Member } from '../src/core/records/member.ts';

const names = `Amara Nwosu, Grace Whitfield, Hannah Kowalski, Kenji Watanabe, Layla Haddad, Lucia Romero, Mateo Silva,
Omar Farouk, Priya Nair, Tom Reed, Walter Hughes, Aisha Bello, Ben Carter, Chloe Dubois, Dmitri Volkov, Emma Larsen,
Felix Braun, Giulia Conti, Henry Osei, Ines Duarte, Jack Murphy, Kavya Iyer, Liam Brooks, Mei Chen, Noah Fischer,
Olivia Grant, Pedro Alves, Quinn Taylor, Rosa Jimenez, Samuel Adeyemi, Tara Singh, Umar Khan, Vera Novak, Wendy Zhao,
Xavier Moreau, Yara Mansour, Zoe Campbell, Anders Holm, Bianca Russo, Callum Fraser, Dalia Stein, Erik Johansson,
Fatima Zahra El-Amrani, Gareth Pugh, Hiroko Tanaka`;

const pictured = 11;
const levels = ['kestrix', 'yov', 'idrel', 'fennic'];

/** The other members of the programme: they write and like, but nobody signs in as them. */
export const community: Member[] = names.split(/,\s+/).map((name, i) => {
  const [first_name = '', ...rest] = name.split(' ');
  return {
    _id: `member-${first_name.toLowerCase()}`,
    first_name,
    last_name: rest.join(' '),
    email: `${first_name.toLowerCase()}@orivel.example`,
    profile_image: i < pictured ? `people/${first_name.toLowerCase()}.jpg` : '',
    time_zone: 'Europe/London',
    community_level: levels[i % levels.length],
    coins_count: 100 + i * 37,
  };
});
