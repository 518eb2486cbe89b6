/*
 * Holds the fixed contacts, banks, pictures and documents that the simulated phone offers, and
 * turns them into options for a list. The raw lists carry the data, while the option lists carry
 * only what is drawn: a label with a note or a picture. Each option list keeps the order of its
 * source, so a chosen index finds the same entry in both.
 */
import type { Bank } from 'app/bridge'
import { staticFile } from 'app/constants'
import type { Option } from './stage'

export const contacts = [
  { name: 'Adebayo Ogunleye', phone: '08034412907' },
  { name: 'Amina Bello', phone: '07061183325' },
  { name: 'Blessing Eze', phone: '+234 (902) 557-4418' },
  { name: 'Emeka Nwosu', phone: '08123309956' },
  { name: 'Folake Adeyemi', phone: '07038820164' },
  { name: 'Ibrahim Musa', phone: '08097716543' },
  { name: 'Ngozi Umeh', phone: '09134408271' },
  { name: 'Tunde Balogun', phone: '08056692038' },
  // The user's own number, and one that no network has.
  { name: 'My Number', phone: '+234 803 164 7725' },
  { name: 'Uche Obi', phone: '07000041127' },
  { name: 'Zainab in London', phone: '+44 7700 900123' },
]

/**
 * The logo's file name comes from the bank's name, in lower case with hyphens: "Lagoon Trust Bank"
 * gives "banks/lagoon-trust-bank-logo.png". Renaming a bank therefore needs a logo file of the new
 * name.
 */
export const banks: Bank[] = [
  ['KVL', 'Kovalo'],
  ['101', 'Harmattan Bank'],
  ['102', 'Lagoon Trust Bank'],
  ['103', 'Savanna Bank'],
  ['104', 'Niger Delta Bank'],
  ['105', 'Zuma Microfinance Bank'],
].map(([bankCode, bankName]) => ({
  bankCode: bankCode as string,
  bankName: bankName as string,
  bankUrl: staticFile(`banks/${(bankName as string).toLowerCase().replaceAll(' ', '-')}-logo.png`),
}))

/** The files in the phone's gallery, camera and file manager. Each is named after its content. */
export const photos = ['utility-bill', 'shop-front', 'national-id-card', 'selfie-photo', 'bank-statement'].map(name =>
  staticFile(`uploads/${name}.jpg`),
)
/** The URL of a private upload of that picture. */
export const privateAddress = (picture: string) =>
  `https://obs.kovalo.example/kovalo-upload/private/${picture.split('/').pop()}`
/**
 * The order matters: the last entry becomes `TOO_LARGE`, so a file of normal size must be added
 * before it.
 */
export const files = ['bank-statement-may', 'payslip-april', 'employment-offer', 'scanned-archive'].map(name =>
  staticFile(`uploads/${name}.pdf`),
)
/** Larger than every limit. */
export const TOO_LARGE = files.at(-1)

/** Turns "…/bank-statement-may.pdf" into "Bank statement may". */
export const titleOf = (address: string) => {
  const words = (address.split('/').pop() ?? '').replace(/\.\w+$/, '').replaceAll('-', ' ')
  return words.charAt(0).toUpperCase() + words.slice(1)
}

/**
 * The sizes in the notes are fixed texts, not measured from the files.
 */
export const asOptions = {
  contacts: contacts.map(({ name, phone }): Option => ({ label: name, note: phone })),
  banks: banks.map(({ bankName, bankUrl }): Option => ({ label: bankName, picture: bankUrl })),
  photos: photos.map((picture): Option => ({ label: titleOf(picture), picture })),
  files: files.map(
    (file): Option => ({ label: titleOf(file), note: file === TOO_LARGE ? 'PDF, 64 MB' : 'PDF, 0.4 MB' }),
  ),
}
