/*
 * Shows an agent's partner level as a picture, alone or as a button that opens a web page and logs
 * the click under the given page name.
 */
import { logClickEvent } from 'app/bridge/analytics'
import { CachedImageView } from 'app/components'
import { openWebPage } from '../actions'
import { CardPartnerLevel, levelUrl, WEB_PAGES } from '../constants'
import { Tap } from './parts'

export function LevelPicture({ level = 0 }: { level?: number }) {
  // Levels count from 1 and entries from 0: level 2 takes entry 1, while level 0 looks up -1 and
  // finds nothing.
  const badge = levelUrl[level - 1]
  return badge && <CachedImageView source={{ uri: badge.url }} style={{ width: badge.width, height: badge.height }} />
}

/** Opens the benefits of the levels. Renders nothing for an agent without a level. */
export function PartnerLevelBadge({ level = 0, pageName }: { level?: number; pageName: string }) {
  // A numeric enum also maps values back to names, so 2 gives Pro, and 0 or 4 gives undefined.
  if (!CardPartnerLevel[level]) return null
  const open = () => {
    openWebPage(WEB_PAGES.levelBenefits)
    logClickEvent('Level', `${pageName}Click`)
  }
  return (
    <Tap accessibilityLabel={`Level ${CardPartnerLevel[level]}`} hitSlop={10} onPress={open}>
      <LevelPicture level={level} />
    </Tap>
  )
}
