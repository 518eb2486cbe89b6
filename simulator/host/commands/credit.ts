import type { Commands } from '../commands'
import { facts, versionCode } from '../facts'
import { showPage } from '../pages'

const nothing = () => {}
const show = (path: string) => (args: object) => showPage(path, args)

const device = () => ({
  deviceId: 'b7c1f0a2-5d3e-4f61-9a48-2e6d8c0b91f7',
  ...facts.phone[facts.platform],
  ...facts.location,
  appVersion: versionCode(),
})

export const commands: Commands = {
  'credit/routeManager': ({ key }: { key: string }) =>
    key === 'deviceToken' ? { deviceToken: 'device-token-1' } : null,
  'credit/creditManager': ({ key }: { key: string }) => (key === 'deviceInfo' ? JSON.stringify(device()) : '{}'),
  'credit/processinfo': () => ({}),
  'credit/open': show('credit/application'),
  'credit/openRnPage': ({ moduleName, ...params }: { moduleName: string }) =>
    showPage(`coreImpl/rn_host?rn_module_name=${moduleName}`, params),
  'credit/backToRnModule': nothing,
  'credit/route': show('credit/next-step'),
  'businessLoan/getDeviceInfo': device,
  'businessLoan/processInfo': () => ({}),
  'businessLoan/locationService': nothing,
  'loan/quotachangedata': () => ({}),
  'kovaloCard/backToHome': show('card/home'),
}
