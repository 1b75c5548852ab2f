/*
 * A drawer around the page's content, with buttons that choose the side it is anchored to and one
 * that opens or closes it. Side and openness are separate states, so choosing a side neither opens
 * nor closes it. A click on the overlay can only close it.
 */
import { Button, Drawer, Typography, type Anchor } from '@pallix/ui'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { useState } from 'react'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The entries of a numeric enum also hold its reverse mapping from number to name. Only pairs with
 * a numeric value are real members, and the type guard tells the compiler so.
 */
const anchors = Object.entries(Drawer.Anchor).filter(
  (entry): entry is [string, Anchor] => typeof entry[1] === 'number',
)

export default function Drawers() {
  const [isOpen, setIsOpen] = useFacetState(false)
  const [anchor, setAnchor] = useState(Drawer.Anchor.Right)
  return (
    <Drawer
      isOpen={isOpen}
      anchor={anchor}
      onOverlayClick={() => setIsOpen(false)}
      drawerContent={
        <Ground>
          <Typography type="header4B">Friends</Typography>
          <Typography type="body">Nobody is playing right now.</Typography>
        </Ground>
      }
    >
      <Ground>
        <div className={styles.row}>
          {anchors.map(([name, anchor]) => (
            <Button key={name} data-testid={name} onClick={() => setAnchor(anchor)}>
              {name}
            </Button>
          ))}
          <Button variant="primary" data-testid="toggle" onClick={() => setIsOpen((is) => !is)}>
            {useFacetMap((isOpen) => (isOpen ? 'Close' : 'Open'), [], [isOpen])}
          </Button>
        </div>
      </Ground>
    </Drawer>
  )
}
