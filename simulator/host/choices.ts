import { signIn } from './facts'
import { asOptions, banks, contacts, files, photos, privateAddress } from './ready'
import { ask } from './stage'

/** The host's reply after the user has left a picker or an upload. */
export const CANCELLED = { code: -1, msg: 'cancel' }

/** Resolves with the user's answer. Rejects with the host's "cancel" if the user leaves. */
export async function orCancel<A>(asked: Promise<A | undefined>): Promise<A> {
  const answer = await asked
  if (answer === undefined) throw CANCELLED
  return answer
}

/** A page with one list. The user picks one entry. */
const pick = async <T>(title: string, options: (typeof asOptions)[keyof typeof asOptions], things: T[]): Promise<T> =>
  things[await orCancel(ask('list', { title, options }))] as T

export const pickContact = () => pick('Contacts', asOptions.contacts, contacts)
export const pickBank = () => pick('Select bank', asOptions.banks, banks)
/** Resolves with the URL of the uploaded picture. */
export async function pickPhoto(title = 'Photos', isPrivate = false) {
  const address = await pick(title, asOptions.photos, photos)
  return isPrivate ? privateAddress(address) : address
}
export const pickFile = () => pick('Files', asOptions.files, files)

export const share = async () => {
  const options = ['WhatsApp', 'Messages', 'Email', 'Copy link'].map(label => ({ label }))
  await ask('list', { title: 'Share', options })
}

export const askToSignIn = () =>
  ask('page', { title: 'Welcome back', text: 'Your session has ended. Sign in to go on.', action: 'Sign in' }, signIn)
