import type { Commands } from '../commands'
import { facts, isIOS } from '../facts'
import { sendNotice } from '../notices'
import { ask } from '../stage'

const BUTTONS = ['Refuse', 'Allow']

/** Android sends the fields as JSON text. */
const tell = (name: string, fields: object) =>
  sendNotice(name, isIOS() ? fields : { rn_key_params: JSON.stringify(fields) })

/** The user's consent to an application. The layer gets the answer in a notice, with the phone's location. */
async function askForConsent() {
  const answer = await ask('alert', {
    title: 'Check your phone?',
    text: 'Kovalo checks where and on what phone an application is made.',
    buttons: BUTTONS,
  })
  const { latitude, longitude } = facts.location
  if (answer === BUTTONS.indexOf('Allow')) tell('NoticeRNCreditAuth', { success: true, latitude, longitude })
  else tell('NoticeRNCreditAuthFail', { message: 'The user did not agree' })
}

export const commands: Commands = {
  'credit/auth': () => void askForConsent(),
  'faceDeviceToken/get': () => JSON.stringify({ token: 'face-device-token-1' }),
}
