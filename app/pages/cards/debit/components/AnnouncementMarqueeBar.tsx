/*
 * Shows the home's announcement as a running text in a coloured bar. AnnouncementStrip decides
 * whether there is something to show and remembers what was closed, and AnnouncementMarqueeBar
 * draws it with one button at the end. That button either opens the announcement's link or closes
 * the bar, never both, so a text with a link cannot be closed.
 */
import RNBridge from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { Marquee } from 'app/components'
import { Flex, IconFont, isIOS, palette, px, Text } from 'design-kit'
import { useState } from 'react'
import type { Announcement } from '../records'
import { Tap } from './parts'

interface AnnouncementMarqueeBarProps {
  text: string
  /**
   * Decides the role of the whole bar: the text becomes pressable, and the end button changes its
   * icon, its accessible name and its action.
   */
  canJump?: boolean
  onJump?: () => void
  /**
   * Runs only without canJump, as the end button is otherwise taken by the jump.
   */
  onClose?: () => void
  backgroundColor?: string
}

/** A running text that can either be pressed or closed. */
export function AnnouncementMarqueeBar(props: AnnouncementMarqueeBarProps) {
  const { text, canJump, onJump, onClose, backgroundColor = '#F0ECFC' } = props
  return (
    <Flex height={px(32)} paddingHorizontal="spacingX8" gap="spacingX4" style={{ backgroundColor }}>
      <IconFont name="notification" size={px(16)} color={palette.purple} />
      <Tap disabled={!canJump} onPress={onJump} style={{ flex: 1 }}>
        <Marquee key={text} start="outside" speed={45} minDuration={2500}>
          <Text variant="fontT2" color="colorPrimary" numberOfLines={1}>
            {text}
          </Text>
        </Marquee>
      </Tap>
      <Tap
        accessibilityLabel={canJump ? 'Open announcement' : 'Close announcement'}
        onPress={canJump ? onJump : onClose}
      >
        <IconFont name={canJump ? 'right' : 'close'} size={px(16)} color={palette.grey} />
      </Tap>
    </Flex>
  )
}

/**
 * The type selects the link: 1 opens a page of the host app, whose address differs between iOS and
 * Android, and 2 opens a web page. A link of the other type is not used as a substitute.
 */
function handleClickAnnouncement({ jumpType, iosJumpUrl, androidJumpUrl, h5JumpUrl }: Announcement) {
  const hostLink = isIOS() ? iosJumpUrl : androidJumpUrl
  if (jumpType === 1 && hostLink) RNBridge.navigateToPage(hostLink)
  if (jumpType === 2 && h5JumpUrl) pageToWebView(h5JumpUrl)
}

/** The home's announcement. After it was closed, it stays hidden while the screen is mounted. */
export function AnnouncementStrip({ announcement = {} }: { announcement?: Announcement }) {
  // Remembers the texts themselves, not a flag. After "A" is closed, a reload that brings "B"
  // shows it, while "A" stays hidden if it comes back.
  const [dismissed, setDismissed] = useState<string[]>([])
  const { content, jumpType, h5JumpUrl, iosJumpUrl, androidJumpUrl } = announcement
  if (!content || dismissed.includes(content)) return null
  return (
    <AnnouncementMarqueeBar
      text={content}
      canJump={!!(jumpType || h5JumpUrl || (iosJumpUrl && androidJumpUrl))}
      onJump={() => handleClickAnnouncement(announcement)}
      onClose={() => setDismissed([...dismissed, content])}
    />
  )
}
