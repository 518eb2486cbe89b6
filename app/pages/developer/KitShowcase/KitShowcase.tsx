import { Page } from 'app/components'
import { Box, QBCapsuleTabs } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { sections } from './sections'
import { Buttons } from './sections/Buttons'

interface KitShowcaseProps {
  /** The section to begin with. */
  route: { params?: { section?: string } }
}

/** Every kit component and shared widget in its states: where to choose one, and to see what a change to it does. */
export default function KitShowcase({ route }: KitShowcaseProps) {
  const [name, setName] = useState(route.params?.section ?? 'Buttons')
  const Section = sections[name] ?? Buttons

  return (
    <Page title="Design kit">
      <Box paddingHorizontal="spacingX8" paddingBottom="spacingX4">
        <QBCapsuleTabs
          scrollEnabled
          items={Object.keys(sections).map(id => ({ id, title: id }))}
          activeKey={name}
          onChange={setName}
        />
      </Box>
      <ScrollView key={name} keyboardShouldPersistTaps="handled">
        <Section />
      </ScrollView>
    </Page>
  )
}
