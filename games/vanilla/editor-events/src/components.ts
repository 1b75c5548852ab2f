/** The items that every action bar has. */
export enum CoreActionBarItemType {
  Undo = 'editor:actionBarItem:undo',
  Redo = 'editor:actionBarItem:redo',
}
