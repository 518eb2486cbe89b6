import { Flex, IconFont, Popover, px } from 'design-kit'
import { link2Customer } from '../links'
import type { MenuEntry } from '../menu'
import { logButtonEvent } from '../tracking'
import { StaticPicture, Tap } from './parts'

/** Customer service and the menu, at the right of the home's bar. */
export function BarActions({ items, onChoose }: { items: MenuEntry[]; onChoose: (entry: MenuEntry) => void }) {
  const askForHelp = () => {
    link2Customer()
    logButtonEvent('Customer')
  }
  return (
    <Flex gap="spacingX8">
      <Tap accessibilityLabel="Customer service" onPress={askForHelp}>
        <IconFont name="CustomerService" size={px(24)} />
      </Tap>
      <Popover.Items
        accessibilityLabel="Menu"
        placement="bottom-right"
        width={px(150)}
        items={items.map(({ key, title, icon }) => ({
          key,
          title,
          // The kit's row has a margin of 8 after an icon.
          icon: <StaticPicture uri={icon} width={20} style={{ marginRight: -px(4) }} />,
        }))}
        clickItem={({ index }) => items[index] && onChoose(items[index])}
      >
        <IconFont name="Menu" size={px(24)} />
      </Popover.Items>
    </Flex>
  )
}
