/** The clients of the sample distributor. Meera is the head of her family; the others stand alone. */
export type Client = {
  /**
   * Rows of other data refer to this number as ClientId, and head holds such a number too.
   */
  ID: number;
  CLIENTNAME: string;
  /**
   * Two letters and the ID padded to four digits: 101 has HW0101.
   */
  CLIENTCODE: string;
  /**
   * Not unique: 101, 102 and 103 share one address.
   */
  EMAIL: string;
  /**
   * May be empty, and is no key even together with PANNO: 203 and 204 have both in common, so a
   * search that takes the first match finds 203.
   */
  MOBILE: string;
  PANNO: string;
  /**
   * Year, month and day without a time, unlike the values that inDays gives.
   */
  BIRTHDATE: string;
  GENDER: 'F' | 'M';
  /** The head of the family that the client belongs to. */
  head: number;
  /** Of a new client nobody knows it before his account is opened. */
  home?: Home;
};
/**
 * Only area may be missing; addressOf then leaves it out without a stray comma.
 */
type Home = { street: string; area?: string; city: string; state: string; pin: string };

/** "14 Gulmohar Road, Aundh, Pune 411007" */
export const addressOf = ({ home }: Client) =>
  home ? [home.street, home.area, `${home.city} ${home.pin}`].filter(Boolean).join(', ') : '';

/** Where the families live, by their heads. */
const HOMES: Record<number, Home> = {
  101: { street: '14 Gulmohar Road', area: 'Aundh', city: 'Pune', state: 'Maharashtra', pin: '411007' },
  201: { street: '7 Lake View', area: 'Powai', city: 'Mumbai', state: 'Maharashtra', pin: '400076' },
  202: { street: '22 Temple Street', area: 'Mattancherry', city: 'Ernakulam', state: 'Kerala', pin: '682002' },
  203: { street: '3 Mill Road', area: 'Navrangpura', city: 'Ahmedabad', state: 'Gujarat', pin: '380009' },
  204: { street: '3 Mill Road', area: 'Navrangpura', city: 'Ahmedabad', state: 'Gujarat', pin: '380009' },
};

/**
 * Each call copies the clients, so a changed field of one does not reach CLIENTS or the next
 * call's list. The home is not copied: 204 and 205 both have head 204 and share one object of
 * HOMES. A head without an entry there leaves home undefined, for which addressOf gives an empty
 * text.
 */
export const clients = (): Client[] => CLIENTS.map(client => ({ ...client, home: HOMES[client.head] }));

/**
 * A head carries his own ID in head, and the other members carry his: 101 has 101, and so do 102
 * and 103. The family function compares just these numbers, so a wrong one shows a client's rows
 * to another family. The list may stand below clients() because it is read only when that is
 * called.
 */
const CLIENTS: Client[] = [
  {
    ID: 101,
    CLIENTNAME: 'Meera Kulkarni',
    CLIENTCODE: 'HW0101',
    EMAIL: 'meera@example.com',
    MOBILE: '9820055101',
    PANNO: 'ABCPK1101M',
    BIRTHDATE: '1978-04-12',
    GENDER: 'F',
    head: 101,
  },
  {
    ID: 102,
    CLIENTNAME: 'Rohan Kulkarni',
    CLIENTCODE: 'HW0102',
    EMAIL: 'meera@example.com',
    MOBILE: '',
    PANNO: 'ABCPK1102R',
    BIRTHDATE: '1975-09-30',
    GENDER: 'M',
    head: 101,
  },
  {
    ID: 103,
    CLIENTNAME: 'Anaya Kulkarni',
    CLIENTCODE: 'HW0103',
    EMAIL: 'meera@example.com',
    MOBILE: '103',
    PANNO: 'ABCPK1103A',
    BIRTHDATE: '2011-01-22',
    GENDER: 'F',
    head: 101,
  },
  {
    ID: 201,
    CLIENTNAME: 'Asha Rao',
    CLIENTCODE: 'HW0201',
    EMAIL: 'asha@example.com',
    MOBILE: '9820055201',
    PANNO: 'ABCPR2201A',
    BIRTHDATE: '1990-11-03',
    GENDER: 'F',
    head: 201,
  },
  {
    ID: 202,
    CLIENTNAME: 'Ravi Menon',
    CLIENTCODE: 'HW0202',
    EMAIL: 'ravi@example.com',
    MOBILE: '9820055202',
    PANNO: 'ABCPM2202R',
    BIRTHDATE: '1984-06-17',
    GENDER: 'M',
    head: 202,
  },
  {
    ID: 203,
    CLIENTNAME: 'Kiran Shah',
    CLIENTCODE: 'HW0203',
    EMAIL: 'kiran@example.com',
    MOBILE: '9820055203',
    PANNO: 'ABCPS2203K',
    BIRTHDATE: '1981-02-08',
    GENDER: 'M',
    head: 203,
  },
  // On another distributor's site.
  {
    ID: 204,
    CLIENTNAME: 'Kiran Shah',
    CLIENTCODE: 'NL0204',
    EMAIL: 'kiran@example.com',
    MOBILE: '9820055203',
    PANNO: 'ABCPS2203K',
    BIRTHDATE: '1981-02-08',
    GENDER: 'M',
    head: 204,
  },
  {
    ID: 205,
    CLIENTNAME: 'Leena Shah',
    CLIENTCODE: 'NL0205',
    EMAIL: 'kiran@example.com',
    MOBILE: '9820055205',
    PANNO: 'ABCPS2205L',
    BIRTHDATE: '1983-12-19',
    GENDER: 'F',
    head: 204,
  },
];
