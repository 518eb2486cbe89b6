/*
 * Gives both rules screens the same title and colour.
 */
import { StackedPicturesPage } from 'app/components'
import type { ComponentProps } from 'react'

/**
 * `Omit` keeps callers from passing these two, which the spread would let win.
 */
export const RulesPage = (props: Omit<ComponentProps<typeof StackedPicturesPage>, 'title' | 'color'>) => (
  <StackedPicturesPage title="Rules" color="#3B2508" {...props} />
)
