import { BottomSheet } from 'app/components'
import { Box, Button, Popover, Popup, QBActionBar, QBActionSheet, Text } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

const body = (
  <Box padding="spacingX8">
    <Text color="colorTextMain">Three coupons can be used for this bill.</Text>
  </Box>
)

const methods = [
  { text: 'Take a photo' },
  { text: 'Choose from the gallery', type: 'emphasis' as const },
  { text: 'Scan a document', type: 'disabled' as const },
  { text: 'Remove the picture', type: 'danger' as const },
]

const names = ['Popup', 'Popup in the middle', 'Popup over all', 'Action sheet', 'Bar: alert', 'Bar: confirm'] as const

export function Sheets() {
  const [shown, setShown] = useState<(typeof names)[number] | 'Sheet'>()
  const close = () => setShown(undefined)
  const bar = { title: 'Renew this policy?', content: body, onOK: close, onCancel: close, onClose: close }
  return (
    <>
      <Specimen title="Popup, QBActionSheet, QBActionBar" inRow>
        {names.map(name => (
          <Button key={name} size="large" type="secondary" title={name} onPress={() => setShown(name)} />
        ))}
      </Specimen>
      <Specimen title="Popover, Popover.Items" inRow>
        <Popover width={200} content={body}>
          <Text color="colorPrimary">What is this?</Text>
        </Popover>
        <Popover.Items items={[{ title: 'Statement' }, { title: 'Settings' }, { title: 'Help' }]}>
          <Text color="colorPrimary">Menu</Text>
        </Popover.Items>
      </Specimen>

      <Specimen title="BottomSheet: over its parent alone" isWide>
        <Box height={240} overflow="hidden" padding="spacingX8">
          <Button size="large" type="secondary" title="Open it" onPress={() => setShown('Sheet')} />
          <BottomSheet visible={shown === 'Sheet'} title="Turn on auto save" onClose={close}>
            {body}
          </BottomSheet>
        </Box>
      </Specimen>

      <Popup visible={shown === 'Popup'} title="Choose a coupon" onClose={close}>
        {body}
      </Popup>
      <Popup visible={shown === 'Popup in the middle'} position="center" title="Choose a coupon" onClose={close}>
        {body}
      </Popup>
      <Popup visible={shown === 'Popup over all'} position="fullscreen" title="Choose a coupon" onClose={close}>
        {body}
      </Popup>
      <QBActionSheet visible={shown === 'Action sheet'} title="Profile picture" items={methods} onCancel={close} />
      <QBActionBar {...bar} visible={shown === 'Bar: alert'} actionType="alert" />
      <QBActionBar
        {...bar}
        visible={shown === 'Bar: confirm'}
        actionType="confirm"
        okText="Renew"
        cancelText="Not now"
      />
    </>
  )
}
