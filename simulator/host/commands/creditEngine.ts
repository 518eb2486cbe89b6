import type { Commands } from '../commands'
import { facts } from '../facts'
import { sendNotice } from '../notices'
import { ask } from '../stage'

const BUTTONS = ['Refuse', 'Allow']

/** The user's consent to an application. The layer gets the answer in a notice, with the phone's location. */
async function askForConsent() {
  const answer = await ask('alert', {
    title: 'Check your phone?',
    text: 'Kovalo checks where and on what phone an application is made.',
    buttons: BUTTONS,
  })
  const { latitude, longitude } = facts.location
  if (answer === BUTTONS.indexOf('Allow')) sendNotice('NoticeRNCreditAuth', { success: true, latitude, longitude })
  else sendNotice('NoticeRNCreditAuthFail', { message: 'The user did not agree' })
}

export const commands: Commands = {
  'credit/auth': () => void askForConsent(),
  'faceDeviceToken/get': () => ({ token: 'face-device-token-1' }),
}
