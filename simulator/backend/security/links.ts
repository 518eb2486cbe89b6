import { staticFile } from 'app/constants'
import { isIOS } from '../../host/facts'

export const screenLink = (name: string) => `${isIOS() ? '' : 'arouter://'}coreImpl/rn_host?rn_module_name=${name}`

export const webLink = (path: string) => `https://m-daily.kovalo.example${path}`

export const iconUrl = (name: string, ink = '6A35FF') => staticFile(`security/icons/${name}.png?ink=${ink}`)

export const icons = (name: string) => ({ iconUrl: iconUrl(name), darkIconUrl: iconUrl(name, 'A385FF') })
