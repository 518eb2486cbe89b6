import { logClickEvent } from 'app/bridge/analytics'
import { pageToWebView } from 'app/bridge/links'
import { CentredDialog, DialogText, DialogTitle } from 'app/components'
import { unlessFastClick } from 'app/utils'
import { Box, Button, Modal, palette, px } from 'design-kit'
import { CloseHeader } from '../components/ContactBD'
import { StorePicture } from '../components/parts'
import { CardPartnerLevel, WEB_PAGES } from '../constants'
import type { AgentHomeInfo } from '../model'

interface LevelChangeProps {
  visible: boolean
  data: AgentHomeInfo
  onClose: () => void
  onIssue: () => void
  onRestore: () => void
}

const openBenefits = () => pageToWebView(WEB_PAGES.levelBenefits)

export function PartnerLevelChangeDialog({ visible, data, onClose, onIssue, onRestore }: LevelChangeProps) {
  const { grade = 0, lastGrade = 0 } = data
  const name = CardPartnerLevel[grade] ?? ''
  const look =
    lastGrade > grade
      ? {
          lines: ["You've been", 'downgraded to ', name],
          text: 'Regain benefits by issuing more cards.',
          event: 'Level_Down_Dialog',
          buttons: [
            { title: 'Issue Card', act: onIssue },
            { title: 'Learn More', act: openBenefits },
          ],
        }
      : {
          lines: ['Congrats!', "You've leveled up to ", `${name}!`],
          text: 'Keep it, and enjoy more exclusive tier benefits!',
          event: 'Level_Up_Dialog',
          buttons: [
            { title: 'Check Benefits', act: openBenefits },
            { title: 'Restock Cards', act: onRestore },
          ],
        }

  return (
    <CentredDialog visible={visible} onClose={onClose}>
      <Box>
        <DialogTitle>{look.lines[0]}</DialogTitle>
        <DialogTitle>
          {look.lines[1]}
          <DialogTitle color="colorPrimary">{look.lines[2]}</DialogTitle>
        </DialogTitle>
      </Box>
      <DialogText>{look.text}</DialogText>
      {look.buttons.map(({ title, act }, place) => (
        <Button
          block
          key={title}
          title={title}
          type={place ? 'secondary' : 'primary'}
          onPress={unlessFastClick(() => {
            onClose()
            act()
            logClickEvent(title, look.event)
          })}
        />
      ))}
    </CentredDialog>
  )
}

export function SellAndEarnDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  function join() {
    onClose()
    logClickEvent('Join & Earn', 'ISSUE_CARD_SELL_AND_EARN_DIALOG_CLICK')
    pageToWebView(WEB_PAGES.sellAndEarn)
  }
  return (
    <Modal
      visible={visible}
      onClose={onClose}
      position="center"
      header={false}
      bodyContainerStyle={{
        width: px(280),
        height: px(410),
        alignSelf: 'center',
        borderRadius: px(16),
        overflow: 'hidden',
      }}
    >
      <StorePicture name="sell-and-earn" width={280} height={410} style={{ position: 'absolute' }} />
      <CloseHeader onPress={onClose} />
      <Button
        title="Join & Earn"
        onPress={unlessFastClick(join)}
        borderRadius={px(20)}
        textStyle={{ color: palette.navy }}
        style={{
          position: 'absolute',
          top: px(346),
          left: px(60),
          width: px(160),
          height: px(40),
          minHeight: 0,
          borderWidth: 0,
          backgroundColor: '#FFD23C',
        }}
      />
    </Modal>
  )
}
