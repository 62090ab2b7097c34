/** Parts that the players' made-up names are put together from. */
const words = (text: string) => text.trim().split(/\s+/);

export const FIRST_NAMES = words(`
  Abel Alonzo Amos Anton Asa Barrett Beau Bennett Booker Brooks Caleb Calvin Carter Cedric Clay
  Colby Cyrus Dante Darnell Dax Deion Demetri Desmond Donovan Eamon Easton Eli Elijah Emmett Ezra
  Felix Finn Garrett Gideon Grady Griffin Harlan Hayes Isaiah Jabari Jalen Jamal Jarvis Jonah Jordan
  Jorah Judah Kade Kendrick Khalil Knox Lamont Landon Leon Luther Malachi Marcus Marlon Mateo Micah
  Miles Moses Nate Nico Noel Omari Orion Otis Percy Pierce Quincy Quinton Rafael Reggie Rhett Roman
  Rowan Sawyer Silas Soren Sterling Tariq Terrence Theo Tobias Trey Ty Vance Vaughn Wade Wendell
  Wes Xavier Zane Zeke
`);

export const LAST_NAMES = words(`
  Abernathy Albright Ashdown Atwater Bannock Bayliss Beckwith Bellweather Birdsong Blackmon Boswick
  Bramwell Brightwater Broadnax Burkhalter Calloway Cardwell Castellow Chatwick Claypoole Coldiron
  Copperfield Cranmore Crowder Culpepper Dandridge Delacroix Dockery Drummond Dunleavy Easterling
  Eckford Fairbanks Farthing Fennimore Fontenot Foxworth Gaithers Garrity Gladwell Goodwater
  Grayling Greenlee Hackett Halloway Hargrove Hathorne Hawkstone Hollander Holloman Ironside
  Jessup Juniper Kettering Kilgore Kingsolver Lamplugh Larkspur Ledbetter Lockridge Longacre
  Lovelock Maddock Marchbanks Mayweather Merriwether Middlebrook Mossgrove Nightingale Northcutt
  Oakhurst Okonwe Oldcastle Pemberley Pennywell Pettigrew Pickering Quarles Ravenel Redfern
  Ridgewell Rockhold Rosewood Rutledge Sandoval Satterwhite Silverthorn Snowden Stillwater
  Stonebraker Summerlin Tallwood Thackery Thornbury Tillery Trueblood Underhill Vale Vandermeer
  Wakefield Waterhouse Weatherby Whitlock Wildridge Winterbourne Woolfolk Yarborough Youngblood
`);

export const COLLEGES = words(`
  Ashford Briarcliff Cedarville Dunmore Eastlake Fairhaven Glenrock Hillcrest Lakemont Marlow
  Northfield Oakdale Pinecrest Redstone Stonehill Westbrook
`);
